/** A place on the map: column and row, from the upper left. */
export interface Cell {
  x: number;
  y: number;
}

export const isSameCell = (a: Cell | undefined, b: Cell | undefined) => !!a && !!b && a.x === b.x && a.y === b.y;
