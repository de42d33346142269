import type { CellRect } from './CellRect';

export interface ViewRect {
  x: number;
  y: number;
  width: number;
  height: number;
}

export function isSeen(cell: CellRect, view: ViewRect): boolean {
  return (
    cell.x < view.x + view.width &&
    cell.x + cell.width > view.x &&
    cell.y < view.y + view.height &&
    cell.y + cell.height > view.y
  );
}

/**
 * Finds the visible cells without checking all of them. In a list the cells are in order, so it searches for the first
 * one, and the others follow.
 */
export class VisibleCells {
  /** How far the cells up to each index reach along the list. Empty if they are in no order. */
  private readonly reach: number[] = [];

  constructor(
    private readonly cells: readonly CellRect[],
    private readonly isVertical: boolean,
  ) {
    let end = Number.NEGATIVE_INFINITY;
    let start = Number.NEGATIVE_INFINITY;
    for (const cell of cells) {
      const at = isVertical ? cell.y : cell.x;
      if (at < start) {
        this.reach.length = 0;
        return;
      }
      start = at;
      end = Math.max(end, at + (isVertical ? cell.height : cell.width));
      this.reach.push(end);
    }
  }

  /** Calls `run` for every visible cell, in order. */
  forEach(view: ViewRect, run: (cell: CellRect) => void): void {
    const { cells, isVertical, reach } = this;
    const isOrdered = reach.length > 0;
    const viewEnd = isVertical ? view.y + view.height : view.x + view.width;
    for (let i = isOrdered ? this.firstFrom(isVertical ? view.y : view.x) : 0; i < cells.length; i++) {
      const cell = cells[i];
      if (isOrdered && (isVertical ? cell.y : cell.x) >= viewEnd) return;
      if (isSeen(cell, view)) run(cell);
    }
  }

  private firstFrom(start: number): number {
    const { reach } = this;
    let low = 0;
    let high = reach.length;
    while (low < high) {
      const middle = (low + high) >> 1;
      if (reach[middle] > start) high = middle;
      else low = middle + 1;
    }
    return low;
  }
}
