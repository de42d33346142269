import { clamp } from '#framework/core/numbers';
import { isSameId } from '#framework/isSameId';

export interface Spot {
  x: number;
  y: number;
}

/** What stands at a stronghold; nothing where the game puts it there itself. */
export type Stronghold = Spot & { building?: string };

/** A land with roads. (0, 0) is its middle, y goes upwards. Its picture is drawn from the same numbers. */
export interface CartLand {
  picture: string;
  w: number;
  h: number;
  /** By the ids that routes are made of. */
  strongholds: Readonly<Record<number, Stronghold>>;
  /** The bends between two strongholds, under their ids: "1_2" is taken from 2 to 1 as well. */
  roads: Readonly<Record<string, readonly Spot[]>>;
}

/** A building stands this far above the road and beside it, so that passing carts hide neither door nor name. */
const FORECOURT = { aside: 26, up: 118 };

/** Where the foot of its building is. */
export function doorOf({ x, y }: Spot): Spot {
  return { x: x + Math.sign(x) * FORECOURT.aside, y: y + FORECOURT.up };
}

/**
 * The place of a stronghold, by the order of all on the road; 0 for one that isn't there. Where a table has more of them
 * than the land has places, neighbours share one.
 */
export function placeOf({ strongholds }: CartLand, road: readonly { id: number }[], stronghold: number): number {
  const index = road.findIndex(({ id }) => isSameId(stronghold, id));
  const places = Object.keys(strongholds).length;
  return 1 + Math.floor(index * Math.min(1, places / road.length));
}

/** Steps from one bend to the next. */
const STEPS = 6;

const lines = new WeakMap<readonly Spot[], readonly Spot[]>();

/** The whole road as a fine line, both strongholds included; nothing when none leads there. */
export function roadBetween(land: CartLand, from: number, to: number): readonly Spot[] | undefined {
  const bends = land.roads[`${from}_${to}`];
  if (bends) return lineThrough(land, bends, from, to);
  const back = land.roads[`${to}_${from}`];
  if (back) return [...lineThrough(land, back, to, from)].reverse();
  const here = land.strongholds[from];
  if (from === to) return here && [here, here];
  // A route may leave out strongholds that its road passes.
  const next = from + Math.sign(to - from);
  const first = next === to ? undefined : roadBetween(land, from, next);
  const rest = first && roadBetween(land, next, to);
  return rest && [...first, ...rest.slice(1)];
}

function lineThrough(land: CartLand, bends: readonly Spot[], from: number, to: number): readonly Spot[] {
  let line = lines.get(bends);
  const [start, end] = [land.strongholds[from], land.strongholds[to]];
  if (!start || !end) throw new Error(`The road ${from}_${to} of ${land.picture} ends at no stronghold`);
  if (!line) {
    line = smooth([start, ...bends, end]);
    lines.set(bends, line);
  }
  return line;
}

/** A curve through all points, in straight steps. */
function smooth(points: readonly Spot[]): Spot[] {
  const at = (index: number) => points[clamp(index, 0, points.length - 1)] as Spot;
  const line = [at(0)];
  for (let i = 1; i < points.length; i++) {
    const [before, from, to, after] = [at(i - 2), at(i - 1), at(i), at(i + 1)];
    const between = (axis: 'x' | 'y', t: number) =>
      from[axis] +
      (t / 2) *
        (to[axis] -
          before[axis] +
          t * (2 * before[axis] - 5 * from[axis] + 4 * to[axis] - after[axis]) +
          t * t * (3 * (from[axis] - to[axis]) + after[axis] - before[axis]));
    for (let step = 1; step <= STEPS; step++) {
      line.push({ x: between('x', step / STEPS), y: between('y', step / STEPS) });
    }
  }
  return line;
}
