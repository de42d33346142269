import { component } from '../scene/ClassRegistry';
import type { Node } from '../scene/Node';
import { TransformBit } from '../scene/NodeEvent';
import { ChildLayout } from './ChildLayout';
import { type GridOptions, gridHeight, placeGrid } from './grid';
import { LayoutPass } from './LayoutPass';
import { type CrossAlign, type LineJustify, type LineOptions, lineSize, placeLine } from './line';

export type LayoutType = 'none' | 'horizontal' | 'vertical' | 'grid';
/** Which part of the node's size follows its children: none, the length along the direction, or both sides. */
export type LayoutResizeMode = 'none' | 'length' | 'container';

/**
 * Places the visible children of its node in a row, column or grid, and again when they change. After changing a
 * member, call `setDirty`, or `updateLayout` for an immediate result.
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
  /** Alignment across the direction of a row or column. */
  align: CrossAlign = 'none';
  /** Alignment along the direction, if there is room left. It also applies to each line of a grid. */
  justify: LineJustify = 'start';
  /** A row from right to left. */
  isRightToLeft = false;
  /** A column from the bottom to the top. */
  isBottomToTop = false;
  /** Number of nodes per line of a grid. 0 means as many as fit. */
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

  /** Requests a layout in this frame's layout pass. */
  override setDirty(): void {
    if (this.enabledInHierarchy) LayoutPass.add(this);
  }

  /** Places the children now. */
  updateLayout(): void {
    this.placeNow();
    // Removed from the pass, as the changes made here don't need another layout.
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
