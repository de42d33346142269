import { App } from '#framework/App';
import { type CartLand, roadBetween, type Spot } from './CartLand';

/** What every cart on a map says of its way. */
export interface Route {
  /** Strongholds from the start to the end. */
  paths: readonly number[];
  /** The time of the arrival, in server milliseconds. */
  endTime: number;
}

export interface Move extends Spot {
  ms: number;
}

/** Where a cart is, and the straight moves that are left of its way. */
export interface Journey extends Spot {
  moves: Move[];
}

/**
 * Where a cart is now follows from its route, its arrival and the time that each leg takes, so nobody sends
 * positions. Nothing, and a line in the log, when no roads lead along the route.
 */
export function journeyOf(land: CartLand, route: Route, usualMs: number, now: number): Journey | undefined {
  const { endTime } = route;
  // Between strongholds that share a place there is no way to go: the cart takes that much longer for the others.
  const places = route.paths.filter((place, index) => place !== route.paths[index - 1]);
  const paths = places.length > 1 ? places : route.paths;
  const legMs = (usualMs * (route.paths.length - 1)) / (paths.length - 1);
  const legs = paths.slice(1).map((to, index) => legOf(land, paths[index] as number, to, legMs));
  const start = land.strongholds[paths[0] as number];
  if (!start || legs.length === 0 || legs.includes(undefined)) {
    const gap = Math.max(0, legs.indexOf(undefined));
    App.log.warn(`未找到据点${paths[gap]}到${paths[gap + 1]}的路线`);
    return undefined;
  }
  // A cart that seems to have more time than its way takes has only just been sent: clocks differ a little.
  let gone = Math.max(0, legs.length * legMs - (endTime - now));
  let at: Spot = start;
  const moves = (legs as Move[][]).flat();
  for (const [index, move] of moves.entries()) {
    if (gone < move.ms) {
      const share = gone / move.ms;
      const [x, y] = [at.x + (move.x - at.x) * share, at.y + (move.y - at.y) * share];
      return { x, y, moves: [{ ...move, ms: move.ms - gone }, ...moves.slice(index + 1)] };
    }
    gone -= move.ms;
    at = move;
  }
  return { x: at.x, y: at.y, moves: [] };
}

/** The steps of one leg share its time by their lengths; the last takes what rounding leaves. */
function legOf(land: CartLand, from: number, to: number, legMs: number): Move[] | undefined {
  const road = roadBetween(land, from, to);
  if (!road) return undefined;
  const steps = road.slice(1).map((spot, index) => {
    const before = road[index] as Spot;
    return { spot, length: Math.hypot(spot.x - before.x, spot.y - before.y) };
  });
  const whole = steps.reduce((sum, { length }) => sum + length, 0);
  let left = legMs;
  return steps.map(({ spot, length }, index) => {
    const isLast = index === steps.length - 1;
    const ms = isLast ? left : whole && Math.floor((legMs * length) / whole);
    left -= ms;
    return { x: spot.x, y: spot.y, ms };
  });
}
