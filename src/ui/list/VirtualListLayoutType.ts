/** How a virtual list places its cells, and in which direction it scrolls. */
export const VirtualListLayoutType = {
  ListVertical: 0,
  ListHorizontal: 1,
  /** Rows filled from left to right; scrolls vertically. */
  GridVertical: 2,
  /** Columns filled from top to bottom; scrolls horizontally. */
  GridHorizontal: 3,
  /** The caller places each cell; scrolls both ways. */
  Custom: 4,
} as const;
export type VirtualListLayoutType = (typeof VirtualListLayoutType)[keyof typeof VirtualListLayoutType];

/** Where `scrollToIndex` places a cell in the view. */
export const VirtualListAlign = { Start: 0, Center: 1, End: 2 } as const;
export type VirtualListAlign = (typeof VirtualListAlign)[keyof typeof VirtualListAlign];
