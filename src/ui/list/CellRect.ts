/** Where one cell of a virtual list lies, counted from the content's upper left corner, y downwards. */
export class CellRect {
  x = 0;
  y = 0;
  cellIndex = 0;
  /** Shift of the cell from the place that the layout gives it. */
  offsetX = 0;
  offsetY = 0;
  /** Place among its siblings when not 0: higher ones are drawn over lower ones. */
  priority = 0;
  scale = 1;

  constructor(
    public width = 0,
    public height = 0,
  ) {}
}
