import { Brush } from './Brush';
import { stroke } from './controls';
import { fill, line, type Picture } from './Picture';
import { Ink, mix, QUALITY_COLORS } from './palette';
import { qualityIn } from './qualities';

const ROUND = { width: 128, height: 128 };

function gradient(
  width: number,
  height: number,
  stops: string,
  shape = `<rect width="${width}" height="${height}"`,
): Picture {
  const defs = `<defs><linearGradient id="g" x2="0" y2="1">${stops}</linearGradient></defs>`;
  return { width, height, body: `${defs}${shape} fill="url(#g)"/>` };
}

const stop = (offset: number, color: string, opacity = 1) =>
  `<stop offset="${offset}" stop-color="${color}" stop-opacity="${opacity}"/>`;
const lit = (color: string) =>
  stop(0, mix(color, Ink.paper, 0.35)) + stop(0.5, color) + stop(1, mix(color, Ink.ink, 0.3));
const filling = (color: string, height: number) =>
  gradient(216, height, lit(color), `<rect width="216" height="${height}" rx="5"`);

function disc(): Picture {
  const brush = new Brush('disc');
  return {
    ...ROUND,
    body: fill(brush.blob(64, 64, 60, 0.02), Ink.ink, 0.9) + line(brush.blob(64, 64, 54, 0.01), Ink.gold, 3, 0.85),
  };
}

/** The light under the feet of one side. Its figure stands on it as on a shadow. */
function footing(color: string): Picture {
  const light = `<defs><radialGradient id="g">${stop(0.15, Ink.ink, 0.55)}${stop(0.6, color, 0.5)}${stop(1, color, 0.25)}</radialGradient></defs>`;
  const shape = (more: string) => `<ellipse cx="80" cy="40" rx="60" ry="24" ${more}/>`;
  return {
    width: 160,
    height: 80,
    body: light + shape('fill="url(#g)"') + shape(`fill="none" stroke="${color}" stroke-width="4" stroke-opacity=".9"`),
  };
}

function groove(): Picture {
  const shape = new Brush('groove').box(1, 1, 62, 22, 6);
  return {
    width: 64,
    height: 24,
    slice: [8, 8, 8, 8],
    body: fill(shape, Ink.ink, 0.85) + line(shape, Ink.gold, 1.2, 0.6),
  };
}

/** What lies over a battle: buttons, bars, shouts, and the shade that lets them be read on any landscape. */
export const HUD_PICTURES: readonly (readonly [words: RegExp, draw: (name: string) => Picture])[] = [
  [/^battle_disc$/, disc],
  [/^battle_ring$/, () => ({ ...ROUND, body: fill(new Brush('ring').ring(64, 64, 55, 11, 0.7), '#f0cf7a') })],
  [/^battle_side_own$/, () => footing('#54e0b4')],
  [/^battle_side_foe$/, () => footing('#ff5a44')],
  [/^battle_anger$/, () => gradient(128, 128, lit('#d9482b'), '<circle cx="64" cy="64" r="62"')],
  [/^battle_hp$/, () => filling('#c8402f', 24)],
  [/^battle_mp$/, () => filling(QUALITY_COLORS[2], 16)],
  [/^battle_groove$/, groove],
  [
    /^battle_card_shade$/,
    () => ({ width: 128, height: 182, body: fill(new Brush('shade').box(0, 0, 128, 182, 12), Ink.night, 0.7) }),
  ],
  [/^battle_shade_top$/, () => gradient(16, 128, stop(0.3, Ink.night, 0.7) + stop(1, Ink.night, 0))],
  [/^battle_shade_bottom$/, () => gradient(16, 128, stop(0, Ink.night, 0) + stop(0.8, Ink.night, 0.75))],
  [
    /^img_zd_wxmzdk\d+$/,
    (name) =>
      stroke(name, mix(QUALITY_COLORS[qualityIn(name)] as string, Ink.ink, 0.25), { width: 380, height: 96 }, Ink.gold),
  ],
];
