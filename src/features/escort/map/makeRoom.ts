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

/** How far each has to step aside so that none hides another. A cart that is alone stays on the road. */
export function makeRoom(passers: readonly Passer[]): Spot[] {
  const places = passers.map(({ at, aside }) => ({ x: at.x + aside.x / 2, y: at.y + aside.y / 2 }));
  for (let round = 0; round < ROUNDS; round++) {
    for (const [index, one] of places.entries()) {
      for (let next = index + 1; next < places.length; next++) {
        const other = places[next] as Spot;
        const [dx, dy] = [other.x - one.x, other.y - one.y];
        const below = passers[dy > 0 ? index : next];
        const [wide, high] = [ROOM.w - Math.abs(dx), ROOM.h + (below?.isFirst ? MARK : 0) - Math.abs(dy)];
        if (wide <= 0 || high <= 0) continue;
        const axis = wide / ROOM.w < high / ROOM.h ? 'x' : 'y';
        const push = (axis === 'x' ? wide : high) * ((axis === 'x' ? dx : dy) < 0 ? -1 : 1);
        const share = passers[index]?.isFirst ? 0 : passers[next]?.isFirst ? 1 : 0.5;
        one[axis] -= push * share;
        other[axis] += push * (1 - share);
      }
      one.x = Math.max(-FARTHEST, Math.min(FARTHEST, one.x));
    }
  }
  return places.map(({ x, y }, index) => {
    const { at, isFirst } = passers[index] as Passer;
    return isFirst ? { x: 0, y: 0 } : { x: x - at.x, y: y - at.y };
  });
}
