import { floyd } from './AStarFloyd';
import { AStarGrid, type AStarLinkNode, WALKABLE } from './AStarGrid';
import { AStarHeap } from './AStarHeap';
import type { Cell } from './Cell';
import { manhattan } from './heuristics';

/** Finds the way from one cell of a grid to another, in steps to the side, up and down. */
export class AStarPathFinder {
  heuristic = manhattan;
  private grid = new AStarGrid(0, 0);
  private version = 0;

  /** Walk types row by row: 0 can be walked on. */
  initAstar(columns: number, rows: number, walkTypes: readonly (readonly number[])[]): void {
    this.grid = new AStarGrid(columns, rows);
    this.version = 0;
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
    this.grid.calculateLinks();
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
      const straight = [cornered(start, end, 'x'), cornered(start, end, 'y')].find((path) => this.checkValidPath(path));
      if (straight) return straight;
    }
    const found = this.search(from, to);
    if (!found) return null;
    const nodes = smooth ? floyd(found, this.grid) : found;
    return nodes.slice(1).map(({ x, y }) => ({ x, y }));
  }

  private checkValidPath(path: readonly Cell[]): boolean {
    return path.every(({ x, y }) => this.isPosValid(x, y));
  }

  /** A cell that turns out to be nearer keeps its place in the heap. */
  private search(start: AStarLinkNode, end: AStarLinkNode): AStarLinkNode[] | null {
    const version = ++this.version;
    const open = new AStarHeap();
    // With what an earlier search has left there, a way could lead back through the start.
    Object.assign(start, { f: 0, g: 0, version, parent: undefined });
    let current: AStarLinkNode | undefined = start;
    while (current && current !== end) {
      const g = current.g + 1;
      for (const near of current.links) {
        const f = g + this.heuristic(near, end);
        const isNew = near.version !== version;
        if (!isNew && near.f <= f) continue;
        Object.assign(near, { f, g, version, parent: current });
        if (isNew) open.insert(near);
      }
      current = open.pop();
    }
    return current ? buildPath(current) : null;
  }
}

function buildPath(end: AStarLinkNode): AStarLinkNode[] {
  const way: AStarLinkNode[] = [];
  for (let node: AStarLinkNode | undefined = end; node; node = node.parent) way.unshift(node);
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
