import { FIELD_PLACE, HOMESTEAD_MAP, MAP_PLACES } from '#features/homestead/map/mapPlaces';
import { Brush, n } from '../../art/Brush';
import { fill, gradient, line, type Picture } from '../../art/Picture';
import { Ink, mix } from '../../art/palette';
import { oval, type Point, polygon, times } from '../../art/paths';
import { putMountain } from '../mountains';
import { Panorama } from '../Panorama';
import { dabs, leaf } from '../strokes';
import { RIVER } from './river';

const { w: WIDTH, h: HEIGHT } = HOMESTEAD_MAP;
/** The ground is soft, and what stands on it is drawn finer: half of its size is enough. */
const SCALE = 0.5;

const GRASS = { far: '#c3cfa4', near: '#93ad6c', light: '#c2cf8c', dark: '#6f9058' };
const EARTH = '#d9c294';
const WATER = { deep: '#5b9aa0', light: '#a9d3cd', bank: '#cbb98a' };
const MIST = '#eef0dd';

const WAYS: readonly (readonly Point[])[] = [
  // From the lake past the field to the bridge, and up to the hall.
  [
    [-40, -1240],
    [-40, -960],
    [-360, -760],
    [-390, -560],
    [-330, -330],
    [-60, -270],
    [60, -120],
    [40, 90],
    [120, 280],
    [150, 520],
  ],
  // To the drill ground, and to the tower of guests.
  [
    [120, 300],
    [-90, 350],
    [-250, 380],
  ],
  [
    [130, 330],
    [380, 330],
    [560, 420],
    [710, 520],
  ],
  [
    [330, 310],
    [430, 210],
    [520, 180],
  ],
  // Along the eastern bank.
  [
    [540, 170],
    [720, 60],
    [820, -130],
    [800, -300],
    [830, -470],
  ],
  // To the mines and the furnace.
  [
    [-340, -340],
    [-490, -100],
    [-690, -90],
    [-800, -80],
    [-830, 60],
    [-790, 280],
  ],
  [
    [-690, -100],
    [-720, -260],
    [-810, -370],
  ],
  // To the tea house and the shrine.
  [
    [-40, -960],
    [-180, -910],
  ],
  [
    [-40, -960],
    [120, -930],
    [270, -890],
  ],
];

const toPicture = ([x, y]: Point): Point => [x + WIDTH / 2, HEIGHT / 2 - y];

/** A soft line through the points. */
function course(points: readonly Point[]): string {
  const at = (i: number) => toPicture(points[Math.max(0, Math.min(points.length - 1, i))] as Point);
  let path = `M${at(0).map(n).join(' ')}`;
  for (let i = 0; i < points.length - 1; i++) {
    const [p0, p1, p2, p3] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    path += `C${n(p1[0] + (p2[0] - p0[0]) / 6)} ${n(p1[1] + (p2[1] - p0[1]) / 6)} ${n(p2[0] - (p3[0] - p1[0]) / 6)} ${n(p2[1] - (p3[1] - p1[1]) / 6)} ${n(p2[0])} ${n(p2[1])}`;
  }
  return path;
}

/** Three ranges in the north, one behind the other, in a picture of 750 units across. */
function mountains(): string {
  const panorama = new Panorama('homestead', 230);
  const { brush } = panorama;
  panorama.band(0, 230, panorama.downwards([0, '#9fc6c8'], [0.4, '#dbe8d6'], [0.7, MIST]));
  const range = (count: number, foot: number, [low, high]: Point, [color, shade]: readonly [string, string]) => {
    const look = { color, shade, mist: MIST, moss: mix(shade, Ink.jade, 0.5) };
    const kind = foot > 160 ? 'hill' : 'pillar';
    panorama.scatter(count, (x) => putMountain(panorama, [x, foot], brush.between(low, high), { ...look, kind }));
  };
  range(26, 136, [60, 124], ['#b0cac4', '#94b4b2']);
  panorama.scatter(14, (x) => panorama.put(x, brush.between(112, 136), panorama.haze(150, 12, MIST, 0.9)));
  range(22, 156, [50, 104], ['#82aba0', '#5b8a84']);
  panorama.scatter(14, (x) => panorama.put(x, brush.between(138, 156), panorama.haze(150, 12, MIST, 0.9)));
  range(16, 186, [26, 52], ['#93b389', '#638f6c']);
  panorama.band(158, 200, panorama.downwards([0, MIST, 0], [1, mix(GRASS.far, MIST, 0.5), 0.9]));
  panorama.band(199, 230, mix(GRASS.far, MIST, 0.5));
  return `<g transform="scale(${n(WIDTH / 750)})">${panorama.tile(1).body}</g>`;
}

/** Washes of a wet brush, lighter and darker than the meadow. */
function meadow(brush: Brush): string {
  const washes = times(70, (i) => {
    const [x, y] = [brush.between(0, WIDTH), brush.between(420, HEIGHT)];
    const shape = brush.blob(0, 0, brush.between(60, 190), 0.22);
    return `<g transform="translate(${n(x)} ${n(y)}) scale(1 .45)">${fill(shape, i % 2 ? GRASS.light : GRASS.dark, 0.22)}</g>`;
  });
  const tufts = times(420, () => {
    const [x, y] = [brush.between(0, WIDTH), brush.between(470, HEIGHT)];
    return times(3, (i) => leaf(x + i * 5, y, -Math.PI / 2 + (i - 1) * 0.5, brush.between(10, 20), 2.4));
  });
  const flowers = ['#f7ecc9', '#e9b6b0', '#f2d46f'].map((color) =>
    fill(
      times(26, () => dabs(brush, [brush.between(0, WIDTH), brush.between(500, HEIGHT)], [44, 18], 8, 7)),
      color,
      0.9,
    ),
  );
  return `<g filter="url(#soft)">${washes}</g>${fill(tufts, GRASS.dark, 0.55)}${flowers.join('')}`;
}

function water(brush: Brush): string {
  const river = course(RIVER);
  const lake = `translate(${toPicture([700, -1120]).join(' ')}) scale(1 .5)`;
  const shore = brush.blob(0, 0, 420, 0.08);
  const ripples = times(90, () => {
    const [[fromX, fromY], [toX, toY]] = ((i: number) => [RIVER[i] as Point, RIVER[i + 1] as Point])(
      Math.floor(brush.between(1, RIVER.length - 1)),
    );
    const share = brush.random();
    const [x, y] = toPicture([fromX + (toX - fromX) * share + brush.between(-46, 40), fromY + (toY - fromY) * share]);
    return leaf(x, y, brush.between(-0.1, 0.1), brush.between(24, 60), 2.2);
  });
  const rings = times(46, () =>
    leaf(brush.between(1450, 1990), brush.between(2150, 2390), 0, brush.between(30, 90), 2.4),
  );
  const body = (color: string, width: number, grow: number, opacity = 1) =>
    line(river, color, width, opacity) +
    `<g transform="${lake}">${line(shore, color, grow, opacity)}${fill(shore, color, opacity)}</g>`;
  return (
    `<g filter="url(#rough)">${body(mix(GRASS.dark, Ink.ink, 0.25), 176, 60, 0.45)}${body(WATER.bank, 160, 44)}` +
    `${body(mix(WATER.deep, Ink.ink, 0.2), 134, 16)}${body(WATER.deep, 126, 6)}</g>` +
    `<g filter="url(#soft)">${line(river, WATER.light, 44, 0.55)}<g transform="${lake}">${fill(brush.blob(-60, 20, 240, 0.1), WATER.light, 0.4)}</g></g>` +
    fill(ripples + rings, '#f2fbf4', 0.75)
  );
}

/** Out of a cleft in the rock. */
function waterfall(brush: Brush): string {
  const [x, y] = toPicture([-640, 900]);
  const crag = (side: number, wide: number, high: number, color: string) => {
    const rim = Array.from({ length: 9 }, (_, i): Point => {
      const share = i / 8;
      return [side * (40 + share * wide), -high * (1 - share ** 1.6) - brush.between(0, 22)];
    });
    const outline = polygon([[side * 34, 30], [side * 40, -high], ...rim, [side * (60 + wide), 34]]);
    const folds = times(14, () => {
      const share = brush.between(0.05, 0.8);
      const top = -high * (1 - share ** 1.6) + 12;
      return leaf(side * (40 + share * wide), top, Math.PI / 2 - side * 0.2, -top * brush.between(0.3, 0.8), 5, 6);
    });
    return fill(outline, color) + fill(folds, mix(color, Ink.ink, 0.45), 0.4);
  };
  const falls = times(11, (i) => `M${n(-40 + i * 8)} -196q${(i % 3) - 1} 90 ${((i * 5) % 9) - 4} 204`);
  return (
    `<g filter="url(#rough)"><g transform="translate(${x} ${y})">${crag(-1, 210, 250, '#7f9c8f')}${crag(1, 170, 226, '#8aa596')}</g></g>` +
    `<g transform="translate(${x} ${y})">${fill('M-46 -200Q0 -214 46 -200L56 14H-56Z', '#8fc0c0')}${line(falls, '#f4fbf6', 4.5, 0.8)}` +
    `${fill(oval(0, 10, 104, 26), '#ffffff', 0.55)}${fill(oval(0, 14, 70, 16), '#ffffff', 0.8)}</g>`
  );
}

function ways(brush: Brush): string {
  const all = WAYS.map(course).join('');
  const stones = WAYS.flat().map((point) => {
    const [x, y] = toPicture(point);
    return dabs(brush, [x, y], [60, 30], 9, 12);
  });
  return (
    `<g filter="url(#rough)">${line(all, mix(GRASS.dark, EARTH, 0.4), 58, 0.6)}${line(all, EARTH, 46)}</g>` +
    `<g filter="url(#soft)">${line(all, mix(EARTH, Ink.paper, 0.5), 20, 0.7)}</g>` +
    fill(stones.join(''), mix(EARTH, Ink.wood, 0.35), 0.5)
  );
}

/** The trodden ground of each building. */
function yards(brush: Brush): string {
  const yard = (grow: number, color: string, opacity: number) =>
    MAP_PLACES.map((place) => {
      const [x, y] = toPicture([place.x, place.y]);
      const size = place.position === 1 ? 236 : 128;
      return `<g transform="translate(${x} ${y}) scale(1 .42)">${fill(brush.blob(0, 0, size + grow, 0.07), color, opacity)}</g>`;
    }).join('');
  return `<g filter="url(#rough)">${yard(10, GRASS.dark, 0.35)}${yard(0, mix(EARTH, GRASS.near, 0.25), 0.9)}</g><g filter="url(#soft)">${yard(-50, mix(EARTH, Ink.paper, 0.4), 0.5)}</g>`;
}

/** The wet earth between the soils. */
function field(brush: Brush): string {
  const [x, y] = toPicture([FIELD_PLACE.x - 310, FIELD_PLACE.y + 184]);
  return `<g filter="url(#rough)">${fill(brush.box(x - 8, y - 8, 636, 388, 40), GRASS.dark, 0.6)}${fill(brush.box(x, y, 620, 368, 34), mix(EARTH, Ink.wood, 0.12))}</g>`;
}

/** One soil, before anything grows on it: four ridges of loose earth, and weeds at their ends. */
export function drawSoil(): Picture {
  const brush = new Brush('soil');
  const ridges = (y: number) => times(4, (i) => `M${15 + (i % 2) * 3} ${y + i * 18}q55 -7 ${110 - (i % 2) * 4} 0`);
  const clods = () => dabs(brush, [72, 44], [52, 30], 16, 6);
  const weeds = times(12, (i) => {
    const [x, y] = [i % 2 ? brush.between(126, 140) : brush.between(4, 16), 14 + i * 6];
    return times(3, (j) => leaf(x + j * 3, y, -Math.PI / 2 + (j - 1) * 0.5, brush.between(7, 12), 2.4));
  });
  const body =
    `${fill(brush.box(4, 7, 136, 82, 24), Ink.ink, 0.3)}${fill(brush.box(4, 2, 136, 82, 24), '#6f5036')}` +
    `${line(ridges(19), '#5b4129', 10, 0.8)}${line(ridges(15), '#846141', 10)}${line(ridges(12), '#a5805a', 2.4, 0.5)}` +
    `${fill(clods(), '#5b4129', 0.7)}${fill(clods(), '#a5805a', 0.7)}${fill(weeds, '#7d9a58')}`;
  return { width: 144, height: 92, body };
}

/** The valley as it is without its buildings. */
export function drawGround(): Picture {
  const brush = new Brush('valley');
  const area = `x="0" y="0" width="${WIDTH}" height="${HEIGHT}" filterUnits="userSpaceOnUse"`;
  const body =
    `<defs>${gradient('grass', [mix(GRASS.far, MIST, 0.5), 0], GRASS.far, mix(GRASS.far, GRASS.near, 0.6), GRASS.near, GRASS.near, GRASS.near, mix(GRASS.near, GRASS.dark, 0.3))}` +
    `<filter id="soft" ${area}><feGaussianBlur stdDeviation="9"/></filter>` +
    `<filter id="rough" ${area}><feTurbulence type="fractalNoise" baseFrequency="0.02" numOctaves="3" seed="7"/>` +
    '<feDisplacementMap in="SourceGraphic" scale="16" xChannelSelector="R" yChannelSelector="G"/></filter></defs>' +
    `${fill(`M0 600H${WIDTH}V${HEIGHT}H0Z`, mix(GRASS.far, MIST, 0.5))}${mountains()}<path d="M0 480H${WIDTH}V${HEIGHT}H0Z" fill="url(#grass)"/>${meadow(brush)}${ways(brush)}${water(brush)}${waterfall(brush)}${yards(brush)}${field(brush)}`;
  return { width: WIDTH * SCALE, height: HEIGHT * SCALE, body: `<g transform="scale(${SCALE})">${body}</g>` };
}
