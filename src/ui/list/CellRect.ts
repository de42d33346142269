/** Place of one cell of a virtual list, measured from the content's upper left corner, y downwards. */
export class CellRect {
  x = 0;
  y = 0;
  cellIndex = 0;
  /** Offset of the cell from its place in the layout. */
  offsetX = 0;
  offsetY = 0;
  /** If not 0, cells with a higher number are drawn over those with a lower one. */
  priority = 0;
  scale = 1;

  constructor(
    public width = 0,
    public height = 0,
  ) {}
}
