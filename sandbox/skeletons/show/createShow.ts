import type { AnimationJson, NumberKeyJson, SlotKeysJson } from '#engine/spine/SkeletonJson';
import { clamp } from '#framework/core/numbers';
import type { Drawing } from '../Drawing';
import { Rig } from '../Rig';
import { simplifyKeys } from '../simplifyKeys';
import type { Course, Mote, Show } from './Mote';

const FRAME_RATE = 60;
const PACES = {
  bursting: (share: number) => 1 - (1 - share) ** 4,
  even: (share: number) => share,
  plunging: (share: number) => share ** 2.5,
};

/** The skeleton of a battle effect: a bone and a slot for each mote of its largest animation. */
export function createShow(show: Show): Rig {
  const rig = new Rig();
  const drawings: Drawing[] = [];
  let slotCount = 0;
  for (const [name, animation] of Object.entries(show)) {
    const { round = 0, motes } = 'motes' in animation ? animation : { motes: animation };
    const bones: NonNullable<AnimationJson['bones']> = {};
    const slots: Record<string, SlotKeysJson> = {};
    motes.forEach((mote, i) => {
      const slot = `mote${i}`;
      if (i === slotCount) rig.bone(slot, 'root', 0, 0).slot(slot, slot);
      slotCount = Math.max(slotCount, i + 1);
      if (!drawings.includes(mote.drawing)) drawings.push(mote.drawing);
      const picture = `picture${drawings.indexOf(mote.drawing)}`;
      rig.picture(slot, picture, mote.drawing);
      const { alpha, ...moves } = keysOf(mote, round);
      const { at = 0, life } = mote;
      const times = [
        { time: at, name: picture },
        { time: at + life, name: null },
      ];
      bones[slot] = Object.fromEntries(Object.entries(moves).filter(isMoving));
      slots[slot] = { alpha, attachment: round ? [{ name: picture }] : times };
    });
    rig.animations[name] = { bones, slots };
  }
  return rig;
}

/** A timeline that stays as drawn would only cost time. */
function isMoving([timeline, keys]: [string, NumberKeyJson[]]): boolean {
  const asDrawn = timeline.startsWith('scale') ? 1 : 0;
  return keys.some(({ value }) => value !== asDrawn);
}

function keysOf(mote: Mote, round: number) {
  const { at = 0, life, fade = [0.06, 0.5], opacity = 1, fall = 0, pace = 'bursting' } = mote;
  const frames = Math.ceil((round || at + life) * FRAME_RATE);
  const shares = Array.from({ length: frames + 1 }, (_, frame) => {
    const age = frame / FRAME_RATE - at;
    return clamp((round && age < 0 ? age + round : age) / life, 0, 1);
  });
  const keys = (value: (share: number) => number, tolerance: number) => {
    return simplifyKeys(shares.map(value), FRAME_RATE, tolerance);
  };
  const now = (course: Course | undefined, usual: number, share: number) =>
    typeof course === 'object' ? course[0] + (course[1] - course[0]) * PACES[pace](share) : (course ?? usual);
  const ramp = (share: number, length: number) => (length > 0 ? Math.min(1, share / length) : 1);
  const [height, waves] = mote.winding ?? [0, 0];
  const phase = (share: number) => share * waves * 2 * Math.PI;
  const width = now(mote.x, 0, 1) - now(mote.x, 0, 0) || 1;
  const slope = (share: number) => (Math.atan((height * phase(1) * Math.cos(phase(share))) / width) * 180) / Math.PI;
  return {
    translatex: keys((share) => now(mote.x, 0, share), 0.8),
    translatey: keys((share) => now(mote.y, 0, share) + height * Math.sin(phase(share)) - fall * share * share, 0.8),
    rotate: keys((share) => now(mote.turn, 0, share) + slope(share), 1),
    scalex: keys((share) => now(mote.size, 1, share) * now(mote.wide, 1, share), 0.015),
    scaley: keys((share) => now(mote.size, 1, share) * now(mote.tall, 1, share), 0.015),
    alpha: keys((share) => opacity * ramp(share, fade[0]) * ramp(1 - share, fade[1]), 0.03),
  };
}
