import type { CartLand } from '#features/escort/map/CartLand';

/**
 * The distance from one cart to the next, in legs. All go up the road, so nobody meets anybody, and a cart that sets
 * out at any time finds room between two of them.
 */
const HEADWAY = 1.5;
/** After this many legs a cart has arrived, and another one goes on in its place. */
const RELIEVED_AFTER = [3, 5, 4, 6];

export interface Departure {
  /** Greater by one than the id of the departure before. */
  id: number;
  path: number[];
  time: number;
}

/** The cast's carts that set out after the one time and until the other, the latest last. */
export function departuresBetween(land: CartLand, from: number, to: number, legMs: number): Departure[] {
  const stops = stopsOf(land);
  const headwayMs = HEADWAY * legMs;
  const departures: Departure[] = [];
  for (let turn = Math.floor((from - stops.length * legMs) / headwayMs); turn * headwayMs <= to; turn++) {
    const relief = RELIEVED_AFTER[turn % RELIEVED_AFTER.length] as number;
    const time = turn * headwayMs;
    departures.push({ id: turn * 2, path: stops.slice(0, relief + 1), time });
    departures.push({ id: turn * 2 + 1, path: stops.slice(relief), time: time + relief * legMs });
  }
  return departures.filter(({ time }) => time > from && time <= to).sort((a, b) => a.time - b.time);
}

/** The way of so many legs on which a cart that sets out now keeps farthest from the cast's. */
export function freeWay(land: CartLand, legs: number, now: number, legMs: number): number[] {
  const stops = stopsOf(land);
  const room = (start: number) => {
    const behind = (now / legMs - start) % HEADWAY;
    return Math.min(behind, HEADWAY - behind);
  };
  const starts = stops.slice(legs).map((_stop, start) => start);
  const start = starts.reduce((best, each) => (room(each) > room(best) ? each : best));
  return stops.slice(start, start + legs + 1);
}

const stopsOf = (land: CartLand) => Object.keys(land.strongholds).map(Number);
