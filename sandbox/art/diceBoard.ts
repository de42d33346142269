import { COURSE, LAND } from '#features/themedEvents/diceBoard/board/course';
import { homeBuilding } from '../maps/homestead/houses';
import { HOME_SCENERY } from '../maps/homestead/scenery';
import { Brush, closedCurve, n } from './Brush';
import { fill, gradient, line, type Picture } from './Picture';
import { Ink, mix } from './palette';
import { oval, type Point, times } from './paths';
import { brushWords } from './words';

const IVORY = '#fbf1da';
const EARTH = '#d9b98a';
const GRASS = { far: '#d3dcae', near: '#b4c684', dark: '#86a163' };

/** The places of a die's pips, from its middle. */
const PIPS: Readonly<Record<number, readonly Point[]>> = {
  1: [[0, 0]],
  2: [
    [-18, -18],
    [18, 18],
  ],
  3: [
    [-20, -20],
    [0, 0],
    [20, 20],
  ],
  4: [
    [-18, -18],
    [18, -18],
    [-18, 18],
    [18, 18],
  ],
  5: [
    [-20, -20],
    [20, -20],
    [0, 0],
    [-20, 20],
    [20, 20],
  ],
  6: [
    [-18, -22],
    [18, -22],
    [-18, 0],
    [18, 0],
    [-18, 22],
    [18, 22],
  ],
};

const cube = (x: number, y: number, size: number) =>
  `M${x + 14} ${y}h${size - 28}q14 0 14 14v${size - 28}q0 14 -14 14h${28 - size}q-14 0 -14 -14v${28 - size}q0 -14 14 -14Z`;

/** A die of ivory with its middle at (0, 0), 100 across. One and four are red. */
export function die(points: number): string {
  const color = points === 1 || points === 4 ? '#c8281c' : '#26425f';
  const radius = points === 1 ? 17 : 8.5;
  const pips = (PIPS[points] ?? []).map(([x, y]) => oval(x - 2, y - 3, radius)).join('');
  return (
    fill(cube(-46, -42, 94), Ink.ink) +
    fill(cube(-42, -38, 88), '#c9a06a') +
    fill(cube(-46, -47, 88), Ink.ink) +
    fill(cube(-43, -44, 82), IVORY) +
    line('M-30 -37H24', '#ffffff', 5, 0.9) +
    fill(pips, color) +
    fill(
      (PIPS[points] ?? []).map(([x, y]) => oval(x - 2 - radius / 4, y - 3 - radius / 3, radius / 4)).join(''),
      IVORY,
      0.8,
    )
  );
}

export const dieFace = (points: number): Picture => ({
  width: 104,
  height: 104,
  body: `<g transform="translate(52 52)">${die(points)}</g>`,
});

/** A slab on the way; the figure has just come to a lit one. */
export function floor(kind: 1 | 2, isLit: boolean): Picture {
  const stone = isLit ? '#ffd766' : kind === 1 ? '#e9dcc0' : '#c4d0b8';
  const slab = 'M48 4Q52 3 58 6L90 24Q95 28 90 32L54 53Q48 56 42 53L6 32Q1 28 6 24L40 6Q44 3 48 4Z';
  const body =
    (isLit ? fill(oval(48, 32, 48, 31), '#ffe9a0', 0.55) : '') +
    `<g transform="translate(0 8)">${fill(slab, mix(stone, Ink.ink, 0.55))}</g>` +
    fill(slab, stone) +
    line(slab, isLit ? '#a8641c' : mix(stone, Ink.ink, 0.6), 2.5) +
    line('M20 28L48 12L76 28L48 45Z', isLit ? '#fff6cf' : mix(stone, kind === 1 ? '#b23a2e' : '#2f6b57', 0.4), 2.5);
  return { width: 96, height: 66, body };
}

/** What a thing on a cell floats in. */
export function bubble(): Picture {
  const body =
    fill('M32 66L40 80L48 66Z', Ink.ink) +
    fill(oval(40, 38, 37), Ink.ink) +
    fill(oval(40, 38, 34), '#fff8e2') +
    fill(oval(40, 38, 29), '#3d4c5c') +
    fill('M36 66L40 74L44 66Z', '#fff8e2');
  return { width: 80, height: 82, body };
}

/** Lacquer under the die that is thrown. */
export function tray(): Picture {
  const body =
    fill(oval(96, 104, 92, 76), Ink.ink, 0.3) +
    fill(oval(96, 92, 92, 80), Ink.ink) +
    fill(oval(96, 90, 88, 76), Ink.lacquer) +
    line(oval(96, 90, 80, 68), Ink.gold, 4) +
    fill(oval(96, 94, 72, 58), '#8f2d22') +
    fill(oval(96, 86, 66, 48), '#a83a2c');
  return { width: 192, height: 184, body };
}

const PLACES: readonly (readonly [x: number, building: string, name: string])[] = [
  [-800, 'farm_2', '塞北'],
  [-470, 'hall_3', '长安'],
  [-130, 'shrine_3', '少林'],
  [200, 'inn_3', '江南'],
  [520, 'tower_3', '蜀中'],
  [820, 'drill_2', '岭南'],
];
const TREES = [
  'home_pine',
  'home_pine_2',
  'home_tree',
  'home_peach',
  'home_maple',
  'home_willow',
  'home_bamboo',
  'home_rock',
];

/** Places a picture so that the foot of what it shows is at the point. */
function standing({ width, height, body }: Picture, [x, y]: Point, scale: number): string {
  return `<g transform="translate(${n(x)} ${n(y)}) scale(${n(scale * 100) / 100}) translate(${-width / 2} ${24 - height})">${body}</g>`;
}

/** The country that the figure travels round: the road with its slabs, and a famous place in every part of it. */
export function boardLand(): Picture {
  const { w: width, h: height } = LAND;
  const brush = new Brush('dice land');
  const at = (x: number, y: number): Point => [x + width / 2, height / 2 - y];
  const road = closedCurve(COURSE.map(({ x, y }) => at(x, y)));
  const hills = (y: number, count: number, tall: number, color: string) =>
    times(count, (i) => {
      const x = (i + brush.between(0.2, 0.8)) * (width / count);
      const [half, top] = [brush.between(90, 170), y - brush.between(0.55, 1) * tall];
      const shape = `M${n(x - half)} ${y}Q${n(x - half * 0.4)} ${n(top + 14)} ${n(x)} ${n(top)}Q${n(x + half * 0.5)} ${n(top + 24)} ${n(x + half)} ${y}Z`;
      return (
        fill(shape, color) +
        line(`M${n(x - 8)} ${n(top + 14)}q-12 ${n(tall * 0.2)} -34 ${n(tall * 0.36)}`, Ink.paper, 5, 0.4)
      );
    });
  const washes = times(70, (i) => {
    const [x, y] = [brush.between(0, width), brush.between(150, height)];
    const shape = brush.blob(0, 0, brush.between(40, 130), 0.2);
    return `<g transform="translate(${n(x)} ${n(y)}) scale(1 .4)">${fill(shape, i % 2 ? '#e6e6b8' : GRASS.dark, 0.25)}</g>`;
  });
  const river = `M-20 430Q180 380 330 470T700 476T1010 440T1380 488T1730 452T2100 500`;
  const water = line(river, '#c9bd8c', 62) + line(river, '#6fa9ab', 48) + line(river, '#b5dcd6', 14, 0.7);
  const rows: readonly (readonly [y: number, count: number])[] = [
    [262, 26],
    [300, 22],
    [-330, 24],
    [-440, 22],
  ];
  const grown = TREES.map((name) => {
    const tree = (HOME_SCENERY[name] as () => Picture)();
    return `<g id="${name}">${standing(tree, [0, 0], 1)}</g>`;
  }).join('');
  const trees = rows.flatMap(([y, count]) =>
    Array.from({ length: count }, (_, i) => {
      const spot = at((i + brush.random() - count / 2) * (width / count), y + brush.between(-16, 16));
      return `<use href="#${brush.pick(TREES)}" transform="translate(${n(spot[0])} ${n(spot[1])}) scale(${brush.between(0.3, 0.46).toFixed(2)})"/>`;
    }),
  );
  const places = PLACES.map(([x, building, name]) => {
    const [left, foot] = at(x, -62);
    const sign = `<g transform="translate(${n(left + 92)} ${n(foot - 34)})">${fill('M-22 -34H22V32H-22Z', Ink.lacquer)}${line('M-22 -34H22V32H-22Z', Ink.gold, 3)}${[...name].map((each, i) => `<g transform="translate(0 ${i * 30 - 8})">${brushWords(each, 28, IVORY)}</g>`).join('')}</g>`;
    return standing(homeBuilding(`home_${building}`), [left, foot], building.startsWith('hall') ? 0.36 : 0.46) + sign;
  });
  const body =
    `<defs>${gradient('sky', '#bcd6d2', '#e9ecd6', GRASS.far, GRASS.near, GRASS.near, mix(GRASS.near, GRASS.dark, 0.5))}${grown}<filter id="mist" x="0" y="150" width="${width}" height="190" filterUnits="userSpaceOnUse"><feGaussianBlur stdDeviation="10"/></filter></defs>` +
    `<rect width="${width}" height="${height}" fill="url(#sky)"/>` +
    hills(210, 11, 150, '#a9c6bd') +
    hills(236, 13, 90, '#8fb49a') +
    `<g filter="url(#mist)">${line(`M-40 244H${width + 40}`, '#dfe6c4', 36)}</g>` +
    washes +
    water +
    line(road, mix(GRASS.dark, Ink.wood, 0.3), 82, 0.5) +
    line(road, EARTH, 68) +
    line(road, mix(EARTH, IVORY, 0.5), 40, 0.6) +
    places.join('') +
    trees.join('');
  return { width, height, body };
}
