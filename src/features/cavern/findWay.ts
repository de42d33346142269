import { CavernEventType } from './CavernEventType';
import { CavernModule } from './CavernModule';
import { AStarPathFinder } from './path/AStarPathFinder';
import { type Cell, isSameCell } from './path/Cell';

/**
 * The cells to step on for a tap, or null when no way leads there. The way ends in front of a cell that is hidden or
 * holds something. For a player who is there already it is empty, or, for a hidden cell, the player's own.
 */
export function findWay(from: Cell, to: Cell): Cell[] | null {
  const model = CavernModule.ins;
  const { columns, rows } = model;
  const finder = new AStarPathFinder();
  const walkTypeOf = (cell: Cell) => (isSameCell(cell, to) || model.isWalkable(cell) ? 0 : 1);
  const grid = Array.from({ length: rows }, (_, y) => Array.from({ length: columns }, (_, x) => walkTypeOf({ x, y })));
  finder.initAstar(columns, rows, grid);

  const path = finder.findGridPath(from, to);
  const isExplored = model.isExplored(to);
  if (!path || (isExplored && model.getEventType(to) === CavernEventType.EMPTY)) return path;
  path.pop();
  return path.length > 0 || isExplored ? path : [from];
}
