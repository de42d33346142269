import { MAP_PICTURE_COUNT } from '#battle/view/map/BattleMapLayerType';
import { vista } from '../maps/vista';
import { Brush } from './Brush';
import { stroke } from './controls';
import { starryNight } from './landscape';
import { fill, inked, line, type Picture, resized } from './Picture';
import { Ink, mix } from './palette';
import { goldEmblem } from './tiles';

const VIOLET = '#9d7be8';
const STONE = '#3a3f52';
const DOORS: Readonly<Record<string, readonly [light: string, emblem: string]>> = {
  fight: ['#d8523f', 'crossed-swords'],
  buff: ['#58c2a0', 'yin-yang'],
  box: ['#f0c050', 'locked-chest'],
};

/** A light that fades towards its edge. */
export function glow(id: string, color: string, [cx, cy, rx, ry]: readonly number[], core = 0.3): string {
  const stops = `<stop offset="${core}" stop-color="${color}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/>`;
  return `<defs><radialGradient id="${id}">${stops}</radialGradient></defs><ellipse cx="${cx}" cy="${cy}" rx="${rx}" ry="${ry}" fill="url(#${id})"/>`;
}

export function emblemAt(emblem: string, cx: number, cy: number, size: number): string {
  return `<g transform="translate(${cx - size / 2} ${cy - size / 2})">${resized(goldEmblem(emblem), size / 256).body}</g>`;
}

/** A gate of stone, filled with the light of what lies behind it. */
function door(name: string): Picture {
  const [light, emblem] = DOORS[name.split('_')[2] ?? ''] ?? [VIOLET, 'portal'];
  const brush = new Brush(name);
  const body =
    glow('a', light, [108, 148, 108, 92]) +
    fill(brush.box(48, 62, 120, 162, 4), mix(light, Ink.ink, 0.45), 0.9) +
    glow('b', mix(light, '#ffffff', 0.45), [108, 146, 60, 78], 0.1) +
    emblemAt(emblem, 108, 146, 96) +
    [30, 164]
      .map((x) => inked(brush.box(x, 56, 22, 168, 3), STONE) + inked(brush.box(x - 7, 214, 36, 20, 4), STONE))
      .join('') +
    inked('M4 38Q30 34 42 8H174Q186 34 212 38Q200 62 176 62H40Q16 62 4 38Z', mix(light, Ink.ink, 0.72));
  return { width: 216, height: 240, body };
}

function stand(name: string): Picture {
  const brush = new Brush(name);
  const body =
    glow('a', name.endsWith('gold') ? '#f0c050' : '#58c2a0', [72, 68, 70, 68]) +
    inked(brush.box(52, 124, 40, 60, 4), STONE) +
    inked(brush.box(24, 180, 96, 22, 6), STONE) +
    inked('M20 108H124Q116 136 72 136Q28 136 20 108Z', mix(STONE, Ink.paper, 0.2));
  return { width: 144, height: 208, body };
}

function chest(name: string): Picture {
  const emblem = name.endsWith('open') ? 'open-treasure-chest' : 'locked-chest';
  return {
    width: 208,
    height: 208,
    body: glow('a', '#ffe9a8', [104, 104, 104, 104]) + emblemAt(emblem, 104, 112, 168),
  };
}

const DREAMED_MAPS = ['jianzhong', 'xueling', 'jiangnan', 'damo', 'zhulin'];

/** A window into a landscape at night; the number that ends the name picks it. */
function card(name: string): Picture {
  const shape = new Brush(name).box(5, 5, 334, 190, 18);
  const number = Number(name.split('_').at(-1)) || 0;
  const night = vista(
    DREAMED_MAPS[number % DREAMED_MAPS.length] ?? '',
    [344, 200],
    1 + (number % MAP_PICTURE_COUNT),
  ).body;
  const body = `<clipPath id="card"><path d="${shape}"/></clipPath><g clip-path="url(#card)">${night}</g>`;
  return {
    width: 344,
    height: 200,
    body: body + fill(shape, mix(VIOLET, Ink.night, 0.75), 0.3) + line(shape, Ink.ink, 9) + line(shape, Ink.gold, 4),
  };
}

/** A sky with stars alone: the dreams are what lights the way. */
function night(name: string): Picture {
  const { width, height, body } = starryNight(name, 720, 1640);
  return { width, height, body: `${body}<g opacity="0.35">${glow('mist', VIOLET, [360, 620, 520, 560], 0)}</g>` };
}

export const DREAM_PICTURES: readonly (readonly [words: RegExp, draw: (name: string) => Picture])[] = [
  [/^dream_door_/, door],
  [/^dream_stand_/, stand],
  [/^dream_chest_/, chest],
  [/^dream_card_/, card],
  [/^dream_night$/, night],
  [
    /^dream_halo$/,
    () => ({
      width: 220,
      height: 148,
      body: `<filter id="soft"><feGaussianBlur stdDeviation="6"/></filter><rect x="17" y="17" width="186" height="114" rx="14" fill="#ffe08a" filter="url(#soft)"/>`,
    }),
  ],
  [
    /dream_spark$/,
    () => ({
      width: 96,
      height: 96,
      body: glow('a', VIOLET, [48, 48, 48, 48], 0.4) + glow('b', '#ffffff', [48, 48, 22, 22]),
    }),
  ],
  [/^dream_title$/, (name) => stroke(name, mix(VIOLET, Ink.ink, 0.7), { width: 288, height: 64 }, Ink.gold)],
  [/^dream_omen$/, (name) => stroke(name, mix(Ink.cinnabar, Ink.ink, 0.35), { width: 1000, height: 280 }, Ink.gold)],
];
