import { type CartLand, doorOf, roadBetween, type Spot } from '#features/escort/map/CartLand';
import { Brush, n } from '../../art/Brush';
import { fill, gradient, line, type Picture } from '../../art/Picture';
import { Ink, mix } from '../../art/palette';
import { type Point, times } from '../../art/paths';
import { homeBuilding } from '../homestead/houses';
import { HOME_SCENERY } from '../homestead/scenery';
import { putMountain } from '../mountains';
import { Panorama } from '../Panorama';
import { leaf } from '../strokes';

/** What a land has beside its roads. */
export interface LandLook {
  grass: { far: string; near: string; light: string; dark: string };
  earth: string;
  /** From its spring to its mouth. */
  river: readonly Spot[];
  /** Names of the homestead's scenery. */
  trees: readonly string[];
}

const MIST = '#eef0dd';
const WATER = { deep: '#5b9aa0', light: '#a9d3cd', bank: '#cbb98a' };
/** Where the land ends in the picture: above it are the mountains. */
const HORIZON = 300;
const TREES = 260;
const LOW_THINGS = 90;
const LOW = /bush|rock/;

/** The land with its roads, and a building at each stronghold. */
export function drawLand(land: CartLand, look: LandLook): Picture {
  const { w: width, h: height } = land;
  const brush = new Brush(land.picture);
  const toPicture = ({ x, y }: Spot): Point => [x + width / 2, height / 2 - y];
  const roads = Object.keys(land.roads).map((name) => {
    const [from = 0, to = 0] = name.split('_').map(Number);
    return (roadBetween(land, from, to) ?? []).map(toPicture);
  });
  const river = look.river.map(toPicture);
  const places = Object.values(land.strongholds).map(toPicture);
  const doors = Object.values(land.strongholds).flatMap((place) => (place.building ? [toPicture(doorOf(place))] : []));
  const lanes = doors.map((door, index): Point[] => [places[index] as Point, door]);
  const area = `x="0" y="0" width="${width}" height="${height}" filterUnits="userSpaceOnUse"`;
  const { grass } = look;
  const body =
    `<defs>${gradient('land', mix(grass.far, MIST, 0.5), grass.far, mix(grass.far, grass.near, 0.6), grass.near, grass.near, mix(grass.near, grass.dark, 0.3))}` +
    `<filter id="soft" ${area}><feGaussianBlur stdDeviation="8"/></filter>` +
    `<filter id="rough" ${area}><feTurbulence type="fractalNoise" baseFrequency="0.02" numOctaves="3" seed="7"/>` +
    '<feDisplacementMap in="SourceGraphic" scale="10" xChannelSelector="R" yChannelSelector="G"/></filter>' +
    `${look.trees.map((name) => `<g id="${name}">${stood(treeOf(name))}</g>`).join('')}</defs>` +
    fill(`M0 0H${width}V${height}H0Z`, mix(grass.far, MIST, 0.5)) +
    mountains(width, grass.far) +
    `<path d="M0 ${HORIZON - 40}H${width}V${height}H0Z" fill="url(#land)"/>` +
    `<g filter="url(#soft)">${line(`M-20 ${HORIZON - 40}H${width + 20}`, mix(grass.far, MIST, 0.5), 36)}</g>` +
    meadow(brush, land, grass) +
    water(river) +
    ways([...lanes, ...roads], look) +
    bridges(roads, river) +
    standing(brush, land, look, { places, doors, roads, river });
  return { width, height, body };
}

const pathOf = (points: readonly Point[]) => `M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L')}`;

/** Three ranges, one behind the other, painted 720 units across. */
function mountains(width: number, ground: string): string {
  const panorama = new Panorama('land', 180);
  const { brush } = panorama;
  panorama.band(0, 180, panorama.downwards([0, '#a9c9c8'], [0.5, '#dbe8d6'], [0.9, MIST]));
  const range = (count: number, foot: number, [low, high]: Point, [color, shade]: readonly [string, string]) =>
    panorama.scatter(count, (x) =>
      putMountain(panorama, [x, foot], brush.between(low, high), {
        color,
        shade,
        mist: MIST,
        moss: mix(shade, Ink.jade, 0.5),
        kind: foot > 130 ? 'hill' : 'pillar',
      }),
    );
  range(26, 116, [44, 92], ['#b0cac4', '#94b4b2']);
  panorama.scatter(14, (x) => panorama.put(x, brush.between(96, 116), panorama.haze(150, 12, MIST, 0.9)));
  range(20, 130, [36, 70], ['#82aba0', '#5b8a84']);
  range(14, 152, [20, 40], ['#93b389', '#638f6c']);
  panorama.band(128, 180, panorama.downwards([0, MIST, 0], [1, mix(ground, MIST, 0.5), 1]));
  return `<g transform="scale(${n(width / 720)})">${panorama.tile(1).body}</g>`;
}

/** Washes of a wet brush, lighter and darker than the meadow, and tufts of grass. */
function meadow(brush: Brush, { w, h }: CartLand, { light, dark }: LandLook['grass']): string {
  const washes = times(60, (i) => {
    const shape = brush.blob(0, 0, brush.between(50, 150), 0.22);
    const [x, y] = [brush.between(0, w), brush.between(HORIZON, h)];
    return `<g transform="translate(${n(x)} ${n(y)}) scale(1 .45)">${fill(shape, i % 2 ? light : dark, 0.22)}</g>`;
  });
  const tufts = times(340, () => {
    const [x, y] = [brush.between(0, w), brush.between(HORIZON, h)];
    return times(3, (i) => leaf(x + i * 4, y, -Math.PI / 2 + (i - 1) * 0.5, brush.between(8, 16), 2));
  });
  return `<g filter="url(#soft)">${washes}</g>${fill(tufts, dark, 0.5)}`;
}

function water(river: readonly Point[]): string {
  const course = pathOf(river);
  return (
    `<g filter="url(#rough)">${line(course, WATER.bank, 92)}${line(course, mix(WATER.deep, Ink.ink, 0.2), 76)}` +
    `${line(course, WATER.deep, 70)}</g><g filter="url(#soft)">${line(course, WATER.light, 26, 0.6)}</g>`
  );
}

function ways(roads: readonly (readonly Point[])[], { grass, earth }: LandLook): string {
  const all = roads.map(pathOf).join('');
  return (
    `<g filter="url(#rough)">${line(all, mix(grass.dark, earth, 0.4), 50, 0.6)}${line(all, earth, 38)}</g>` +
    // Two ruts, which wheels have left.
    line(all, mix(earth, Ink.wood, 0.35), 18, 0.45) +
    line(all, mix(earth, Ink.paper, 0.25), 12)
  );
}

/** Planks wherever a road meets the river. */
function bridges(roads: readonly (readonly Point[])[], river: readonly Point[]): string {
  let drawn = '';
  for (const road of roads) {
    for (const [index, to] of road.entries()) {
      const from = road[index - 1];
      const at = from && river.map((end, i) => i && crossing(from, to, river[i - 1] as Point, end)).find(Boolean);
      if (!from || !at) continue;
      const turn = (Math.atan2(to[1] - from[1], to[0] - from[0]) * 180) / Math.PI;
      const planks = times(13, (i) => `M${-66 + i * 11} -23v46`);
      drawn +=
        `<g transform="translate(${n(at[0])} ${n(at[1])}) rotate(${n(turn)})">${fill('M-72 -25H72V25H-72Z', '#c39a66')}` +
        `${line(planks, Ink.wood, 2, 0.6)}${line('M-76 -27H76M-76 27H76', '#8b2c22', 7)}</g>`;
    }
  }
  return drawn;
}

/** Where two stretches cross. */
function crossing([ax, ay]: Point, [bx, by]: Point, [cx, cy]: Point, [dx, dy]: Point): Point | undefined {
  const area = (bx - ax) * (dy - cy) - (by - ay) * (dx - cx);
  const along = ((cx - ax) * (dy - cy) - (cy - ay) * (dx - cx)) / area;
  const across = ((cx - ax) * (by - ay) - (cy - ay) * (bx - ax)) / area;
  return along >= 0 && along < 1 && across >= 0 && across < 1
    ? [ax + along * (bx - ax), ay + along * (by - ay)]
    : undefined;
}

interface Ground {
  places: readonly Point[];
  /** Where the doors of the strongholds' buildings are, if the land has any. */
  doors: readonly Point[];
  roads: readonly (readonly Point[])[];
  river: readonly Point[];
}

/** Buildings beyond their road's end, and trees where nothing else is; the nearer over the farther. */
function standing(brush: Brush, land: CartLand, { trees, earth }: LandLook, ground: Ground): string {
  const put = (svg: string, [x, y]: Point, scale: number) => ({
    y,
    svg: `<g transform="translate(${n(x)} ${n(y)}) scale(${scale.toFixed(2)})">${svg}</g>`,
  });
  const things = Object.values(land.strongholds).flatMap(({ building }, index) =>
    building
      ? put(
          stood(homeBuilding(`home_${building}`)),
          ground.doors[index] as Point,
          building.startsWith('hall') ? 0.52 : 0.7,
        )
      : [],
  );
  /** How far above a stronghold nothing may stand: farther, where it has its building there. */
  const above = ground.doors.length > 0 ? 330 : 190;
  /** Whether there is room for something that reaches this far to its sides and up. */
  const isFree = ([x, y]: Point, half: number, high: number) =>
    ground.places.every((place) => Math.abs(place[0] - x) > 150 || y < place[1] - above || y > place[1] + 130) &&
    stretched(ground.river).every((spot) => Math.hypot(spot[0] - x, spot[1] - y) > 66) &&
    // Nor does a crown hide a road behind it.
    ground.roads.flat().every((spot) => Math.abs(spot[0] - x) > half || spot[1] < y - high || spot[1] > y + 40);
  for (let i = 0; i < TREES; i++) {
    const spot: Point = [brush.between(0, land.w), brush.between(HORIZON + 30, land.h)];
    const tree = `<use href="#${brush.pick(trees)}"/>`;
    if (isFree(spot, 62, 116)) things.push(put(tree, spot, brush.between(0.3, 0.46)));
  }
  // What is low may stand nearer to a road.
  for (let i = 0; i < (ground.doors.length > 0 ? LOW_THINGS : 0); i++) {
    const spot: Point = [brush.between(0, land.w), brush.between(HORIZON + 30, land.h)];
    const thing = `<use href="#${brush.pick(trees.filter((name) => LOW.test(name)))}"/>`;
    if (isFree(spot, 52, 52)) things.push(put(thing, spot, brush.between(0.3, 0.5)));
  }
  const yards = (ground.doors.length > 0 ? ground.doors : ground.places).map(([x, y]) => {
    const yard = brush.blob(0, 0, 104, 0.08);
    return `<g transform="translate(${x} ${y - 14}) scale(1 .46)">${fill(yard, mix(earth, Ink.paper, 0.15))}</g>`;
  });
  return (
    `<g filter="url(#rough)">${yards.join('')}</g>` +
    things
      .sort((a, b) => a.y - b.y)
      .map(({ svg }) => svg)
      .join('')
  );
}

const treeOf = (name: string) => (HOME_SCENERY[name] as () => Picture)();

/** The picture with the foot of what is drawn at (0, 0). */
const stood = ({ width, height, body }: Picture) =>
  `<g transform="translate(${-width / 2} ${16 - height})">${body}</g>`;

/** Points near enough to each other to keep trees out of the water. */
function stretched(course: readonly Point[]): Point[] {
  return course.flatMap(([x, y], i) => {
    const [toX, toY] = course[i + 1] ?? [x, y];
    return [0, 0.25, 0.5, 0.75].map((share): Point => [x + (toX - x) * share, y + (toY - y) * share]);
  });
}
