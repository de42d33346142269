import type { Point } from '#engine/scene/Node';

/** What lies under the board. It is higher than needed, for tall screens. */
export const LAND = { picture: 'dice_land', w: 2080, h: 1000 } as const;

const ROW_LENGTH = 20;
const PITCH = 88;
const ROWS = { lower: -186, upper: 110 };
/** The three cells at an end, from the lower row to the upper one. */
const BEND: readonly Point[] = [
  { x: 74, y: 46 },
  { x: 106, y: 148 },
  { x: 74, y: 250 },
];

const along = (from: number): number => (from - (ROW_LENGTH - 1) / 2) * PITCH;
const row = (y: number): Point[] =>
  Array.from({ length: ROW_LENGTH }, (_, i) => ({ x: along(i), y: y + Math.round(14 * Math.sin(i * 0.9)) }));
const bend = (side: 1 | -1): Point[] =>
  BEND.map(({ x, y }) => ({ x: side * (along(ROW_LENGTH - 1) + x), y: ROWS.lower + y }));

/**
 * The 46 cells from the start on, as places from the land's middle: to the right along the lower row, and back along
 * the upper one.
 */
export const COURSE: readonly Point[] = [
  ...row(ROWS.lower),
  ...bend(1),
  ...row(ROWS.upper).reverse(),
  ...bend(-1).reverse(),
];
