import { component } from '../scene/ClassRegistry';
import type { Node } from '../scene/Node';
import { TransformBit } from '../scene/NodeEvent';
import { ChildLayout } from './ChildLayout';
import { type GridOptions, gridHeight, placeGrid } from './grid';
import { LayoutPass } from './LayoutPass';
import { type CrossAlign, type LineJustify, type LineOptions, lineSize, placeLine } from './line';

export type LayoutType = 'none' | 'horizontal' | 'vertical' | 'grid';
/** What of the node's size follows its children: nothing, its length along the direction, or all of it. */
export type LayoutResizeMode = 'none' | 'length' | 'container';

/**
 * Places the visible children of its node in a row, a column or a grid, and again when something about
 * them changes. After a change of its own members call `setDirty`, or `updateLayout` to see it at once.
 */
@component('Layout')
export class Layout extends ChildLayout {
  type: LayoutType = 'none';
  resizeMode: LayoutResizeMode = 'none';
  spacingX = 0;
  spacingY = 0;
  paddingLeft = 0;
  paddingRight = 0;
  paddingTop = 0;
  paddingBottom = 0;
  /** Across the direction of a row or column. */
  align: CrossAlign = 'none';
  /** Along it, when there is room left; for each line of a grid too. */
  justify: LineJustify = 'start';
  /** A row from right to left. */
  isRightToLeft = false;
  /** A column from the bottom to the top. */
  isBottomToTop = false;
  /** How many a line of a grid holds; 0: as many as fit. */
  columns = 0;

  override onDisable(): void {
    LayoutPass.remove(this);
    super.onDisable();
  }

  /** The size that the visible children need in one line. */
  get neededSize(): { w: number; h: number } {
    return lineSize(this.shownChildren, this.lineOptions());
  }

  private get shownChildren(): Node[] {
    return this.node.children.filter((child) => child.visible);
  }

  /** Asks for a layout in the layout pass of this frame. */
  override setDirty(): void {
    if (this.enabledInHierarchy) LayoutPass.add(this);
  }

  /** Places the children now. */
  updateLayout(): void {
    this.placeNow();
    // The changes made here are this layout's own.
    LayoutPass.remove(this);
  }

  placeNow(): void {
    if (this.type === 'none') return;
    const node = this.node;
    const nodes = this.shownChildren;
    if (this.type === 'grid') {
      const grid = this.gridOptions();
      if (this.resizeMode !== 'none') node.h = gridHeight(node, nodes, grid);
      placeGrid(node, nodes, grid);
      return;
    }
    const line = this.lineOptions();
    if (this.resizeMode !== 'none') {
      const size = lineSize(nodes, line);
      const isAll = this.resizeMode === 'container';
      node.size(isAll || line.isRow ? size.w : node.w, isAll || !line.isRow ? size.h : node.h);
    }
    placeLine(node, nodes, line);
  }

  protected override followsMove(bits: number): boolean {
    return (bits & TransformBit.SCALE) !== 0;
  }

  private lineOptions(): LineOptions {
    const isRow = this.type === 'horizontal';
    return {
      isRow,
      isReversed: isRow ? this.isRightToLeft : this.isBottomToTop,
      gap: isRow ? this.spacingX : this.spacingY,
      left: this.paddingLeft,
      right: this.paddingRight,
      top: this.paddingTop,
      bottom: this.paddingBottom,
      align: this.align,
      justify: this.justify,
    };
  }

  private gridOptions(): GridOptions {
    return { ...this.lineOptions(), isRow: true, columns: this.columns, gap: this.spacingX, lineGap: this.spacingY };
  }
}
