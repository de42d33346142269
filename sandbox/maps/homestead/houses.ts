import { Brush, n } from '../../art/Brush';
import { fill, line, type Picture } from '../../art/Picture';
import { Ink, mix } from '../../art/palette';
import { oval, polygon, rect, times } from '../../art/paths';
import * as built from '../buildings';
import { bush, grass } from '../plants';
import { inked, leaf } from '../strokes';

type Stage = 1 | 2 | 3;

const COUNTRY: built.Masonry = { wall: '#efe2c6', roof: '#5d6f6c', wood: '#6b4a33', ink: '#3a3230', window: '#4c4038' };
const THATCH: built.Masonry = { ...COUNTRY, roof: '#b9924f', wall: '#e9d7b0' };
const LACQUER: built.Masonry = { wall: '#f0dfbe', roof: '#2f5d58', wood: '#9c3528', ink: '#33292a', window: '#f3c777' };
const GOLDEN: built.Masonry = { ...LACQUER, roof: '#c08f2f' };
const VIOLET: built.Masonry = { ...LACQUER, roof: '#5a4a78', wood: '#6d3a2c' };
const SLATE: built.Masonry = { ...COUNTRY, roof: '#46525c', wall: '#d9cbb2', wood: '#54392f' };
const CRIMSON: built.Masonry = { ...LACQUER, roof: '#a63c2c', wood: '#8b2c22' };

const STONE = '#b5ab97';

/** A part of a building at its place, smaller or mirrored. */
const at = (x: number, y: number, svg: string, scale = 1, mirrored = false) =>
  `<g transform="translate(${x} ${y}) scale(${mirrored ? -scale : scale} ${scale})">${svg}</g>`;

const shade = (half: number) => fill(oval(0, 6, half, half * 0.16), Ink.ink, 0.2);

function lantern(x: number, y: number): string {
  return (
    fill(oval(x, y, 24), '#ffc46a', 0.3) +
    line(`M${x} ${y - 22}v38`, Ink.gold, 2.4) +
    inked(oval(x, y, 11, 13), '#d6492f', Ink.ink) +
    fill(oval(x, y, 5, 11), '#ffb45c', 0.8)
  );
}

/** A wide platform with steps in its middle. */
function terrace(half: number, high: number): string {
  const steps = times(4, (i) =>
    inked(
      rect(-34 - i * 4, -high + 4 + (i * high) / 4, 68 + i * 8, high / 4 + 2),
      mix(STONE, Ink.paper, 0.3),
      Ink.ink,
      1.2,
    ),
  );
  const joints = times(Math.round(half / 22), (i) => `M${n(-half + 18 + i * 44)} ${-high + 9}v${high - 11}`);
  return (
    inked(rect(-half, -high, half * 2, high + 6), STONE, Ink.ink) +
    line(joints, Ink.ink, 1.2, 0.3) +
    fill(rect(-half, -high, half * 2, 7), Ink.paper, 0.5) +
    steps
  );
}

function cauldron(isLit: boolean): string {
  const bronze = '#7a6a3e';
  return (
    (isLit
      ? fill(oval(0, -14, 44, 26), '#ff9a3c', 0.5) +
        fill('M-12 2Q-18 -14 -6 -26Q-4 -14 2 -20Q6 -34 14 -18Q20 -8 12 2Z', '#ffb64c')
      : '') +
    line('M-26 2v-24M26 2v-24M0 4v-18', Ink.ink, 7) +
    inked('M-42 -58Q-46 -14 0 -14Q46 -14 42 -58Z', bronze, Ink.ink, 2) +
    inked(rect(-48, -66, 96, 11), mix(bronze, Ink.gold, 0.4), Ink.ink, 2) +
    line('M-38 -66q-4 -20 -14 -20M38 -66q4 -20 14 -20', Ink.ink, 5) +
    inked('M-30 -66Q0 -104 30 -66Z', bronze, Ink.ink, 2) +
    inked(oval(0, -90, 6), Ink.gold, Ink.ink) +
    line('M-30 -40Q0 -28 30 -40', Ink.gold, 2.5, 0.7)
  );
}

const rack = () =>
  line('M-44 0v-62M44 0v-62M-50 -50H50M-50 -20H50', '#6b4a33', 5) +
  times(
    5,
    (i) =>
      line(`M${-32 + i * 16} 0L${-28 + i * 16} -92`, i % 2 ? '#8a5a3a' : '#5a3a2a', 3) +
      inked(`M${-32 + i * 16} -88l4 -22l6 20Z`, '#cfd6d6', Ink.ink, 1),
  );

const dummy = () =>
  line('M0 4V-76M-26 -52H24M-20 -34L20 -30', '#8a6541', 9) +
  inked(oval(0, -84, 11), '#c9a468', Ink.ink) +
  line('M-6 -76h12', '#a8402f', 3);

const drum = () =>
  line('M-20 0L-12 -34M20 0L12 -34', '#6b4a33', 5) +
  inked(oval(0, -50, 30), '#a8402f', Ink.ink, 2) +
  inked(oval(0, -50, 23), '#f0dfbe', Ink.ink, 1.4);

function cave(brush: Brush, stage: Stage): string {
  const rocky = '#8d8372';
  const hill = polygon([
    [-132, 6],
    [-118, -58],
    [-84, -96],
    [-58, -92],
    [-30, -146],
    [6, -164],
    [34, -138],
    [62, -146],
    [96, -84],
    [120, -60],
    [136, 6],
  ]);
  const seams = times(stage * 3, () => {
    const [x, y] = [brush.pick([-1, 1]) * brush.between(56, 100), -brush.between(16, 74)];
    return inked(
      polygon([
        [x, y],
        [x + 7, y - 12],
        [x + 14, y],
        [x + 7, y + 7],
      ]),
      brush.pick(['#f4cf6a', '#ffe9a8', '#e0a53c']),
      Ink.ink,
      0.9,
    );
  });
  const cart = at(
    62,
    8,
    inked('M-24 -30H26L20 -8H-18Z', '#6b4a33', Ink.ink) +
      fill('M-20 -30Q-10 -46 2 -36Q12 -48 22 -30Z', '#e0a53c') +
      line(`${oval(-10, -3, 6)}${oval(12, -3, 6)}`, Ink.ink, 3),
  );
  return (
    inked(hill, rocky, Ink.ink, 2) +
    fill('M6 -164L34 -138L62 -146L96 -84L120 -60L136 6H60L40 -70Z', Ink.ink, 0.22) +
    line('M-84 -96L-92 -50M-30 -146L-40 -104M34 -138L40 -112', Ink.ink, 2, 0.4) +
    fill('M-36 4V-54Q0 -84 36 -54V4Z', '#241f1f') +
    line('M-38 6V-58M38 6V-58M-46 -60H46', '#7a5436', 9) +
    seams +
    (stage > 1
      ? at(
          -92,
          2,
          line('M0 0V-108M-30 -96L30 -112M0 -60L-22 0M0 -60L22 0', '#6b4a33', 5) +
            inked(oval(26, -96, 10), STONE, Ink.ink),
        )
      : '') +
    cart +
    (stage > 2 ? at(-86, 4, built.house(SLATE), 0.5) + lantern(50, -58) + lantern(-50, -58) : '')
  );
}

const teaRow = (brush: Brush, y: number, count: number) =>
  times(count, (i) =>
    at((i - (count - 1) / 2) * 50 + brush.between(-4, 4), y, bush(brush, 26, ['#3f6b45', '#5f8f52', '#9cbf6c'])),
  );

/** The buildings of the homestead with their feet at (0, 0): as they are new, and after they have grown twice. */
const HOUSES: Readonly<Record<string, (stage: Stage, brush: Brush) => string>> = {
  hall: (stage) =>
    shade(220) +
    (stage > 2 ? at(-150, -18, built.pavilion(GOLDEN), 0.72) + at(150, -18, built.pavilion(GOLDEN), 0.72) : '') +
    terrace(stage > 1 ? 196 : 160, 34) +
    at(0, -38, built.house(stage > 2 ? GOLDEN : LACQUER, stage > 1 ? 2 : 1), 1.22) +
    lantern(-74, -84) +
    lantern(74, -84) +
    (stage > 1
      ? at(-184, 6, built.banner('义', '#a8402f', '#ffe9a8', LACQUER), 0.62) +
        at(134, 6, built.banner('侠', '#a8402f', '#ffe9a8', LACQUER), 0.62)
      : ''),
  furnace: (stage) =>
    shade(126) +
    (stage > 1 ? at(44, -20, built.house(SLATE, stage > 2 ? 2 : 1), 0.78) : '') +
    at(-34, -8, built.pavilion(stage > 2 ? VIOLET : SLATE), 0.96) +
    at(-34, -16, cauldron(true), 0.9),
  farm: (stage, brush) =>
    shade(128) +
    at(stage > 1 ? -22 : 0, -4, built.house(stage > 2 ? COUNTRY : THATCH, stage > 2 ? 2 : 1), 0.92) +
    (stage > 1 ? at(92, 0, built.house(THATCH), 0.5) : '') +
    at(-104, 8, built.fence(brush, 4, '#8a6541'), 0.7) +
    at(98, 10, inked('M-20 0L-14 -26H14L20 0Z', '#c9a468', Ink.ink) + fill('M-15 -26Q0 -46 15 -26Z', '#8fb25c')),
  tower: (stage) =>
    shade(104) +
    terrace(90, 18) +
    at(
      0,
      -20,
      built.pagoda(stage > 2 ? GOLDEN : LACQUER, [3, 4, 5][stage - 1] as number),
      [1.05, 0.95, 0.92][stage - 1],
    ) +
    lantern(-62, -38) +
    lantern(62, -38),
  drill: (stage, brush) =>
    shade(140) +
    (stage > 1 ? at(0, -26, built.gateway(LACQUER, '演武场'), 0.78) : at(0, -30, built.fence(brush, 9, '#8a6541'))) +
    at(-86, 2, rack(), 0.86) +
    at(36, 6, dummy()) +
    at(84, 10, dummy(), 0.94, true) +
    (stage > 2 ? at(-14, 12, drum(), 1.1) + at(-150, -10, built.banner('武', '#a8402f', '#ffe9a8', LACQUER), 0.6) : ''),
  treasury: (stage) =>
    shade(126) +
    terrace(118, 20) +
    at(0, -22, built.house(VIOLET, stage > 1 ? 2 : 1), 0.9) +
    (stage > 2 ? at(0, -240, built.pagoda(GOLDEN, 1), 0.9) : '') +
    lantern(-52, -56) +
    lantern(52, -56) +
    at(
      86,
      8,
      inked(rect(-20, -22, 40, 22), '#7a3f28', Ink.ink) +
        inked('M-20 -22Q0 -38 20 -22Z', '#8f4a2e', Ink.ink) +
        fill(rect(-4, -26, 8, 11), Ink.gold),
    ),
  mine: (stage, brush) => shade(140) + cave(brush, stage),
  tea: (stage, brush) =>
    shade(130) +
    (stage > 1
      ? at(30, -50, built.house(stage > 2 ? COUNTRY : THATCH), 0.62)
      : at(30, -50, built.pavilion(THATCH), 0.5)) +
    teaRow(brush, -34, 4) +
    teaRow(brush, -12, 5) +
    teaRow(brush, 10, stage > 1 ? 5 : 4) +
    (stage > 2 ? at(-118, 0, built.banner('茶', '#2f6b57', '#f3ead8', COUNTRY), 0.56) : ''),
  forge: (stage, brush) =>
    shade(128) +
    inked(rect(68, -168, 26, 120), '#8b6f5e', Ink.ink) +
    at(0, -4, built.house(SLATE, stage > 2 ? 2 : 1), 0.92) +
    fill('M-20 -8V-52Q0 -66 20 -52V-8Z', '#3a1d16') +
    fill('M-15 -8Q-18 -34 -4 -40Q0 -28 6 -44Q18 -28 14 -8Z', '#ff9a3c') +
    at(-66, 12, inked('M-26 -24H22L14 -14H8V-4H14V2H-14V-4H-8V-14H-16Z', '#5a6066', Ink.ink)) +
    times(stage + 1, (i) => at(60 + i * 20, 12, built.buriedSword(brush, 46, '#d3dade', Ink.ink))),
  shrine: (stage) =>
    shade(112) +
    (stage > 2 ? at(-88, -14, built.pavilion(CRIMSON), 0.5) + at(88, -14, built.pavilion(CRIMSON), 0.5) : '') +
    terrace(96, 16) +
    at(0, -18, built.house(CRIMSON, stage > 1 ? 2 : 1), 0.8) +
    lantern(-76, -40) +
    lantern(76, -40) +
    at(
      0,
      12,
      inked('M-15 0Q-20 -24 -9 -30L-12 -44L-3 -37H5L13 -44L10 -30Q20 -24 15 0Z', '#f2cf74', Ink.ink, 1.6) +
        line('M12 -28L20 -46M-5 -29h1M5 -29h1M-3 -22Q0 -19 3 -22', Ink.ink, 2) +
        fill(oval(0, -10, 6), '#a8402f'),
    ),
  inn: (stage) =>
    shade(132) +
    at(-8, -2, built.house(stage > 2 ? LACQUER : COUNTRY, stage > 1 ? 2 : 1), 0.96) +
    lantern(-84, -66) +
    lantern(68, -66) +
    at(96, 4, built.banner('酒', '#b23a2e', '#ffe9a8', COUNTRY), 0.5) +
    (stage > 1
      ? at(-104, 10, inked(oval(0, -16, 13, 17), '#8b5a3a', Ink.ink) + inked(oval(22, -12, 10, 13), '#8b5a3a', Ink.ink))
      : ''),
};

/** Where building is allowed: an old foundation under weeds, with a pile of timber. */
function plot(brush: Brush): string {
  const stones = times(9, (i) =>
    at(-92 + i * 23, 6 - Math.abs(i - 4) * 1.5, built.rock(brush, brush.between(9, 15), STONE, Ink.paper)),
  );
  const beams = times(4, (i) =>
    inked(rect(-62 + i * 3, -18 - (i % 2) * 11 - (i > 1 ? 10 : 0), 82, 10), '#a87d4f', Ink.ink, 1.2),
  );
  return (
    fill(oval(0, -18, 118, 32), '#a8905f', 0.7) +
    fill(oval(0, -22, 92, 22), '#8c7650', 0.6) +
    times(7, (i) => at(-80 + i * 27, -30 + (i % 3) * 9, grass(brush, 26, '#6f8f52'))) +
    beams +
    stones +
    at(
      66,
      0,
      line('M0 4V-64', '#6b4a33', 6) +
        inked(rect(-32, -74, 64, 34), '#d9b77c', Ink.ink) +
        line('M-20 -62h40M-20 -52h26', Ink.ink, 2.4, 0.6),
    )
  );
}

/** A building that is not finished: its frame between scaffolds. */
function works(): string {
  const frame = `M-80 0V-112M-28 0V-126M28 0V-126M80 0V-112M-92 -112H92M-80 -58H80M-92 -112L0 -164L92 -112`;
  const poles = `M-112 4V-140M112 4V-140M-118 -34H118M-118 -90H118M-112 -34L-80 -90M112 -34L80 -90`;
  return (
    shade(126) +
    inked(rect(-96, -10, 192, 16), STONE, Ink.ink) +
    inked(rect(-76, -58, 46, 50), '#efe2c6', Ink.ink) +
    line(frame, '#8a5d3b', 9) +
    line(frame, '#c08a55', 4) +
    line(poles, '#7c6a3c', 4.5) +
    times(2, (i) => inked(rect(-118, -38 - i * 56, 236, 7), '#d9b77c', Ink.ink, 1)) +
    leaf(-60, -168, 0.4, 40, 3)
  );
}

const SIZE = { width: 320, height: 352 };
const HALL_SIZE = { width: 480, height: 432 };
/** The margin of the pictures under the feet. */
const MARGIN = 32;

/** "home_forge_2": a kind of building and how far it has grown; "home_plot" and "home_works" are there before. */
export function homeBuilding(name: string): Picture {
  const [, kind = '', stage = '1'] = name.split('_');
  const brush = new Brush(name);
  const { width, height } = kind === 'hall' ? HALL_SIZE : SIZE;
  const draw = HOUSES[kind];
  const svg = draw ? draw(Number(stage) as Stage, brush) : kind === 'works' ? works() : plot(brush);
  return { width, height, body: `<g transform="translate(${width / 2} ${height - MARGIN})">${svg}</g>` };
}

export const HOME_BUILDINGS = [
  ...Object.keys(HOUSES).flatMap((kind) => [1, 2, 3].map((stage) => `home_${kind}_${stage}`)),
  'home_plot',
  'home_works',
];
