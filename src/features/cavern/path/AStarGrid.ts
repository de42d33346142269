import type { Cell } from './Cell';

export const WALKABLE = 0;
/** Nothing can be seen across it either: only smoothing tells it from other obstacles. */
export const WALL = 1;

/** One cell of the grid, with what the present search knows of it. */
export interface AStarLinkNode extends Cell {
  /** What the way here costs, and what it costs with the rest of the way by estimate. */
  g: number;
  f: number;
  walkType: number;
  parent: AStarLinkNode | undefined;
  /** The neighbours that can be stepped on. */
  links: AStarLinkNode[];
  /** The last search that has reached this cell, so that nothing has to be cleared between two searches. */
  version: number;
}

/** Left, up, down, right: of ways of equal length this order decides. */
const STEPS = [
  [-1, 0],
  [0, -1],
  [0, 1],
  [1, 0],
] as const;

/** The cells of a map, and which neighbours of each can be stepped on. */
export class AStarGrid {
  private readonly nodes: AStarLinkNode[] = [];

  constructor(
    readonly columns: number,
    readonly rows: number,
  ) {
    for (let y = 0; y < rows; y++) {
      for (let x = 0; x < columns; x++) {
        this.nodes.push({ x, y, f: 0, g: 0, walkType: WALKABLE, parent: undefined, links: [], version: 0 });
      }
    }
  }

  getNode(x: number, y: number): AStarLinkNode | undefined {
    const isInside = x >= 0 && y >= 0 && x < this.columns && y < this.rows;
    return isInside ? this.nodes[y * this.columns + x] : undefined;
  }

  /** To be called after walk types have changed. */
  calculateLinks(): void {
    for (const node of this.nodes) {
      const neighbours = STEPS.map(([dx, dy]) => this.getNode(node.x + dx, node.y + dy));
      node.links = neighbours.filter((near) => near?.walkType === WALKABLE) as AStarLinkNode[];
    }
  }
}
