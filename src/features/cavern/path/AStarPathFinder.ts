import { AStarGrid, type GridNode, WALKABLE } from './AStarGrid';
import { AStarHeap } from './AStarHeap';
import type { Cell } from './Cell';
import { manhattan } from './heuristics';
import { smoothed } from './smoothing';

/** Finds the way from one cell of a grid to another, in steps to the side, up and down. */
export class AStarPathFinder {
  heuristic = manhattan;
  private grid = new AStarGrid(0, 0);
  private searches = 0;

  /** Walk types row by row: 0 can be walked on. */
  initAstar(columns: number, rows: number, walkTypes: readonly (readonly number[])[]): void {
    this.grid = new AStarGrid(columns, rows);
    this.searches = 0;
    for (const [y, row] of walkTypes.entries()) {
      for (const [x, type] of row.entries()) this.setWalkType(x, y, type);
    }
    this.resetLinks();
  }

  /** Searches notice it after `resetLinks`. */
  setWalkType(x: number, y: number, type: number): void {
    const node = this.grid.getNode(x, y);
    if (node) node.walkType = type;
  }

  resetLinks(): void {
    this.grid.link();
  }

  isPosValid(x: number, y: number): boolean {
    return this.grid.getNode(x, y)?.walkType === WALKABLE;
  }

  /** The cells to step on, without the first and with the last one; null when none leads there. */
  findGridPath(start: Cell, end: Cell, smooth = false): Cell[] | null {
    const from = this.grid.getNode(start.x, start.y);
    const to = this.grid.getNode(end.x, end.y);
    if (!from || !to || !this.isPosValid(end.x, end.y)) return null;
    if (from === to) return [{ x: end.x, y: end.y }];
    if (start.x !== end.x && start.y !== end.y) {
      const straight = [cornered(start, end, 'x'), cornered(start, end, 'y')].find((path) => this.isFree(path));
      if (straight) return straight;
    }
    const found = this.search(from, to);
    if (!found) return null;
    const nodes = smooth ? smoothed(found, this.grid) : found;
    return nodes.slice(1).map(({ x, y }) => ({ x, y }));
  }

  private isFree(path: readonly Cell[]): boolean {
    return path.every(({ x, y }) => this.isPosValid(x, y));
  }

  /** A cell that turns out to be nearer keeps its place in the heap. */
  private search(start: GridNode, end: GridNode): GridNode[] | null {
    const search = ++this.searches;
    const open = new AStarHeap();
    Object.assign(start, { g: 0, search, parent: undefined });
    let current: GridNode | undefined = start;
    while (current && current !== end) {
      const g = current.g + 1;
      for (const near of current.links) {
        const f = g + this.heuristic(near, end);
        const isNew = near.search !== search;
        if (!isNew && near.f <= f) continue;
        Object.assign(near, { f, g, search, parent: current });
        if (isNew) open.insert(near);
      }
      current = open.pop();
    }
    return current ? wayTo(current) : null;
  }
}

function wayTo(end: GridNode): GridNode[] {
  const way: GridNode[] = [];
  for (let node: GridNode | undefined = end; node; node = node.parent) way.unshift(node);
  return way;
}

/** With a single corner: first along one axis, then along the other. */
function cornered(start: Cell, end: Cell, first: 'x' | 'y'): Cell[] {
  const path: Cell[] = [];
  const at = { x: start.x, y: start.y };
  for (const axis of [first, first === 'x' ? 'y' : 'x'] as const) {
    while (at[axis] !== end[axis]) {
      at[axis] += Math.sign(end[axis] - at[axis]);
      path.push({ ...at });
    }
  }
  return path;
}
