import { defineClip } from '#ui/animation/clips';
import { bind } from '#ui/layout/bind';
import type { Pieces } from '#ui/layout/Piece';
import { animated, box, image, label } from '#ui/layout/pieces';
import { BattlePopItem } from './BattlePopItem';

type Keys = readonly (readonly [time: number, value: number, ease?: 'quadOut' | 'quadIn' | 'backOut'])[];

interface Motion {
  size: Keys;
  y: Keys;
  /** In seconds. */
  fadeFrom: number;
}

function definePop(name: string, { size, y, fadeFrom }: Motion): void {
  const end = y.at(-1)?.[0] ?? 0;
  const alpha: Keys = [
    [fadeFrom, 1],
    [end, 0],
  ];
  defineClip(name, { tracks: { '': { scaleX: size, scaleY: size, y, alpha } } });
}

// Numbers come to rest above the bar over the unit's head, critical ones above the newest of the others.
// biome-ignore format: keys read best in one line
const BLOW: Motion = { size: [[0, 1.9], [0.09, 1, 'quadOut'], [0.45, 1], [0.75, 0.8, 'quadIn']], y: [[0, 0], [0.09, 50, 'quadOut'], [0.75, 64]], fadeFrom: 0.45 };
/** The scale at which a critical number starts. */
export const CRIT_START = 2.1;
// biome-ignore format: keys read best in one line
const CRIT: Motion = { size: [[0, CRIT_START], [0.09, 0.92, 'quadIn'], [0.16, 1.12], [0.24, 1]], y: [[0, 130], [0.7, 138], [1, 164, 'quadIn']], fadeFrom: 0.75 };
// biome-ignore format: keys read best in one line
const RISE: Motion = { size: [[0, 0.5], [0.2, 1, 'backOut']], y: [[0, 36], [1, 84, 'quadOut']], fadeFrom: 0.65 };
// Words hardly rise, or a new one would pass through those that stand above it.
// biome-ignore format: keys read best in one line
const WORD: Motion = { size: [[0, 1.5], [0.1, 1, 'quadOut']], y: [[0, 0], [0.9, 10]], fadeFrom: 0.6 };

definePop('popBlow', BLOW);
definePop('popCrit', CRIT);
definePop('popRise', RISE);
definePop('popWord', WORD);
// It starts anew with every blow, and drifts away after the last.
// biome-ignore format: keys read best in one line
definePop('popSum', { size: [[0, 1.3], [0.12, 1, 'quadOut']], y: [[0, 0], [0.7, 0], [1, 36, 'quadIn']], fadeFrom: 0.75 });

const CENTRE = { x: 0, y: 0 };

function pop<C extends Pieces>(clip: string, height: number, content: C) {
  return bind(
    BattlePopItem,
    { aside: box(CENTRE, { anim: animated(box(CENTRE, content), clip) }) },
    { w: 0, h: height },
  );
}

// Between two of them there is room for the smaller number of an element.
export const BlowPopH = pop('popBlow', 38, { numTF: label('', CENTRE) });
export const RisePopH = pop('popRise', 24, { numTF: label('', CENTRE) });
export const SumPopH = pop('popSum', 40, { numTF: label('', CENTRE) });
// Nearly as high as its splash, so that this doesn't hide the number above.
export const CritPopH = pop('popCrit', 60, {
  numberBox: box(CENTRE, { splashImg: image('battle_crit', CENTRE), numTF: label('', CENTRE) }),
});
export const StatePopH = pop('popWord', 24, { stateImg: image('', CENTRE) });
export const BuffCornerMarkH = pop('popRise', 40, {
  iconImg: image('', { ...CENTRE, w: 40, h: 40 }),
  amountTF: label('', { x: 16, y: -14, size: 20, color: '#ffffff', stroke: '#2b2622' }),
});
