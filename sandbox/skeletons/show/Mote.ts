import type { Drawing } from '../Drawing';

/** A value, or how it changes through a life. */
export type Course = number | readonly [from: number, to: number];

/** One picture of a battle effect, from its birth to its end. Places count from the effect's origin, y up. */
export interface Mote {
  drawing: Drawing;
  /** Seconds. */
  at?: number;
  life: number;
  x?: Course;
  y?: Course;
  size?: Course;
  /** Times its size in one direction alone; less than 0 mirrors. */
  wide?: Course;
  tall?: Course;
  /** Degrees, counter-clockwise. */
  turn?: Course;
  /** Units by which it has fallen from its way at the end. */
  fall?: number;
  /** Winds up and down as often on its way, and looks where it goes. */
  winding?: readonly [height: number, waves: number];
  /** Shares of its life in which it comes and goes. */
  fade?: readonly [coming: number, going: number];
  opacity?: number;
  /** Bursting, which is usual, begins fast and slows down; plunging does the opposite. */
  pace?: 'bursting' | 'even' | 'plunging';
}

/** The animations of one skeleton, each from the back to the front. One with `round` seconds repeats without a seam. */
export type Show = Record<string, readonly Mote[] | { round: number; motes: readonly Mote[] }>;

/** `count` motes; each gets its share from 0 up to 1 and a wheel of chance that always turns the same way. */
export function many(
  count: number,
  make: (share: number, vary: (low: number, high: number) => number) => Mote,
): Mote[] {
  let state = count * 7919;
  const vary = (low: number, high: number) => {
    state = (state * 48271) % 2147483647;
    return low + (high - low) * (state / 2147483647);
  };
  return Array.from({ length: count }, (_, i) => make(i / count, vary));
}

/** Whether the mote with this share is a second, fourth, … one of `count`. */
export const isOdd = (share: number, count: number): boolean => Math.round(share * count) % 2 === 1;

interface Spray {
  count: number;
  reach: number;
  /** Between which directions, in degrees. */
  towards?: readonly [number, number];
  /** They fly to the place instead of from it. */
  isDrawnIn?: boolean;
}

/** Copies of a mote that fly apart from its place, head first. */
export function spray(
  mote: Mote & { x?: number; y?: number },
  { count, reach, towards = [0, 360], isDrawnIn }: Spray,
): Mote[] {
  const { x = 0, y = 0, at = 0, life } = mote;
  return many(count, (share, vary) => {
    const turn = towards[0] + (towards[1] - towards[0]) * (share + vary(0, 1 / count));
    const [near, far] = [reach * 0.15, reach * vary(0.55, 1)];
    const way = (from: number, part: number): Course =>
      isDrawnIn ? [from + far * part, from + near * part] : [from + near * part, from + far * part];
    const radians = (turn * Math.PI) / 180;
    const timing = { at: at + (isDrawnIn ? vary(0, life) : 0), life: life * vary(0.75, 1) };
    const pace = isDrawnIn ? 'plunging' : 'bursting';
    return {
      turn,
      size: [vary(0.8, 1.2), 0.35],
      pace,
      ...mote,
      ...timing,
      x: way(x, Math.cos(radians)),
      y: way(y, Math.sin(radians)),
    };
  });
}

/** The same motes, as many seconds later. */
export function later(seconds: number, motes: readonly Mote[]): Mote[] {
  return motes.map((mote) => ({ ...mote, at: (mote.at ?? 0) + seconds }));
}
