import type { Cell } from './Cell';

/** Estimates the way between two cells. `AStarPathFinder` takes any of them. */
export type Heuristic = (from: Cell, to: Cell) => number;

/** Steps along the grid. */
export const manhattan: Heuristic = (from, to) => Math.abs(from.x - to.x) + Math.abs(from.y - to.y);

/** Its square is cheaper, and weighs long ways more. */
export const euclidian2: Heuristic = (from, to) => (from.x - to.x) ** 2 + (from.y - to.y) ** 2;

export const euclidian: Heuristic = (from, to) => Math.sqrt(euclidian2(from, to));

const HEXAGON = 2 * Math.cos(Math.PI / 3);

/** On a board of hexagons. */
export const chineseCheckersEuclidian2: Heuristic = (from, to) =>
  Math.hypot(from.x + from.y / 2 - to.x - to.y / 2, (from.y - to.y) / HEXAGON);
