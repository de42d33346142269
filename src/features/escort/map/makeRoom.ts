import { clamp } from '#framework/core/numbers';
import type { Spot } from './CartLand';

/** What a cart takes with the line below it. */
const ROOM = { w: 188, h: 112 };
/** The height of the mark that hovers above the first cart. */
const MARK = 56;
/** How far from the middle of the land a cart is still seen as a whole. */
const FARTHEST = 270;
const ROUNDS = 12;

export interface Passer {
  /** Its place on the road. */
  at: Spot;
  /** How far from there it stands now. */
  aside: Spot;
  /** Whether it stays on the road, where the others make room for it. */
  isFirst: boolean;
}

interface Place extends Spot {
  isFirst: boolean;
}

/** How far each has to step aside so that none hides another. A cart that is alone stays on the road. */
export function makeRoom(passers: readonly Passer[]): Spot[] {
  const places = passers.map(({ at, aside, isFirst }) => ({
    x: at.x + aside.x / 2,
    y: at.y + aside.y / 2,
    isFirst,
  }));
  for (let round = 0; round < ROUNDS; round++) {
    for (const [index, one] of places.entries()) {
      for (const other of places.slice(index + 1)) part(one, other);
      one.x = clamp(one.x, -FARTHEST, FARTHEST);
    }
  }
  return passers.map(({ at, isFirst }, index) => {
    const { x, y } = places[index] as Place;
    return isFirst ? { x: 0, y: 0 } : { x: x - at.x, y: y - at.y };
  });
}

/** Moves two that overlap away from each other, to the sides or up and down, whichever is less. */
function part(one: Place, other: Place): void {
  const [dx, dy] = [other.x - one.x, other.y - one.y];
  const below = dy > 0 ? one : other;
  const [wide, high] = [ROOM.w - Math.abs(dx), ROOM.h + (below.isFirst ? MARK : 0) - Math.abs(dy)];
  if (wide <= 0 || high <= 0) return;
  const axis = wide / ROOM.w < high / ROOM.h ? 'x' : 'y';
  const push = (axis === 'x' ? wide : high) * ((axis === 'x' ? dx : dy) < 0 ? -1 : 1);
  const share = one.isFirst ? 0 : other.isFirst ? 1 : 0.5;
  one[axis] -= push * share;
  other[axis] += push * (1 - share);
}
