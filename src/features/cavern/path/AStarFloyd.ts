import { type AStarGrid, WALL } from './AStarGrid';
import type { Cell } from './Cell';

/** The same way with straight lines wherever no wall stands between two of its cells. */
export function floyd<Place extends Cell>(path: readonly Place[], grid: AStarGrid): Place[] {
  const way = cornersOf(path);
  for (let end = way.length - 1; end >= 0; end--) {
    for (let start = 0; start <= end - 2; start++) {
      if (!isFree(way[end] as Place, way[start] as Place, grid)) continue;
      way.splice(start + 1, end - start - 1);
      end = start;
      break;
    }
  }
  return way;
}

/** The first cell, the last, and those where the way turns. */
function cornersOf<Place extends Cell>(path: readonly Place[]): Place[] {
  return path.filter((place, at) => {
    const [before, after] = [path[at - 1], path[at + 1]];
    return !before || !after || after.x - place.x !== place.x - before.x || after.y - place.y !== place.y - before.y;
  });
}

function isFree(from: Cell, to: Cell, grid: AStarGrid): boolean {
  return bresenhamNodes(from, to)
    .slice(1, -1)
    .every(({ x, y }) => grid.getNode(x, y)?.walkType !== WALL);
}

/** All cells that a thick line touches: where it passes between two of them, both. */
function bresenhamNodes(from: Cell, to: Cell): Cell[] {
  const isSteep = Math.abs(to.y - from.y) > Math.abs(to.x - from.x);
  const turn = ({ x, y }: Cell): Cell => (isSteep ? { x: y, y: x } : { x, y });
  const [p, q] = [turn(from), turn(to)];
  const [step, rise] = [Math.sign(q.x - p.x), Math.sign(q.y - p.y)];
  const slope = (q.y - p.y) / Math.abs(q.x - p.x);
  const cells: Cell[] = [p];
  // An exact diagonal passes between the cells beside both ends.
  if (Math.abs(slope) === 1) cells.push({ x: p.x, y: p.y + rise }, { x: q.x, y: q.y - rise });
  for (let x = p.x + step, y = p.y + slope; x !== q.x; x += step, y += slope) {
    const [low, high] = [Math.floor(y), Math.ceil(y)];
    cells.push({ x, y: low });
    if (high !== low) cells.push({ x, y: high });
    else if (slope !== 0) cells.push({ x, y: y + 1 }, { x, y: y - 1 });
  }
  cells.push(q);
  return cells.map(turn);
}
