import { Component } from '../scene/Component';

export type LayoutType = 'none' | 'horizontal' | 'vertical' | 'grid';
export type LayoutResizeMode = 'none' | 'container' | 'children';

/** Places the visible children of its node in a row, a column or a grid, and again when something changes. */
export class Layout extends Component {
  type: LayoutType = 'none';
  /** What follows the other: nothing, the node's size its children's, or theirs the node's. */
  resizeMode: LayoutResizeMode = 'none';
  spacingX = 0;
  spacingY = 0;
  paddingLeft = 0;
  paddingRight = 0;
  paddingTop = 0;
  paddingBottom = 0;
  /** A row from right to left. */
  isRightToLeft = false;
  /** A column from the bottom to the top. */
  isBottomToTop = false;

  /** Asks for a layout in the layout pass of this frame. */
  setDirty(): void {}

  /** Places the children now. */
  updateLayout(): void {}
}
