import { component } from '../scene/ClassRegistry';
import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { NodeEvent, TransformBit } from '../scene/NodeEvent';
import { type GridOptions, gridHeight, placeGrid } from './grid';
import { LayoutPass } from './LayoutPass';
import { type CrossAlign, type LineJustify, type LineOptions, lineSize, placeLine } from './line';

export type LayoutType = 'none' | 'horizontal' | 'vertical' | 'grid';
/** What of the node's size follows its children: nothing, its length along the direction, or all of it. */
export type LayoutResizeMode = 'none' | 'length' | 'container';

const CHILD_EVENTS = [NodeEvent.SIZE_CHANGED, NodeEvent.ANCHOR_CHANGED, NodeEvent.ACTIVE_IN_HIERARCHY_CHANGED];
const OWN_EVENTS = [NodeEvent.SIZE_CHANGED, NodeEvent.ANCHOR_CHANGED, NodeEvent.CHILD_ORDER_CHANGED];

/**
 * Places the visible children of its node in a row, a column or a grid, and again when something about
 * them changes. After a change of its own members call `setDirty`, or `updateLayout` to see it at once.
 */
@component('Layout')
export class Layout extends Component {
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

  override onEnable(): void {
    for (const type of OWN_EVENTS) this.node.on(type, this, this.setDirty);
    this.node.on(NodeEvent.CHILD_ADDED, this, this.childAdded);
    this.node.on(NodeEvent.CHILD_REMOVED, this, this.childRemoved);
    for (const child of this.node.children) this.listenTo(child);
    this.setDirty();
  }

  override onDisable(): void {
    LayoutPass.remove(this);
    this.node.offAllCaller(this);
    for (const child of this.node.children) child.offAllCaller(this);
  }

  /** Asks for a layout in the layout pass of this frame. */
  setDirty(): void {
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
    const nodes = node.children.filter((child) => child.visible);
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

  private childAdded(child: Node): void {
    this.listenTo(child);
    this.setDirty();
  }

  private childRemoved(child: Node): void {
    child.offAllCaller(this);
    this.setDirty();
  }

  private listenTo(child: Node): void {
    for (const type of CHILD_EVENTS) child.on(type, this, this.setDirty);
    child.on(NodeEvent.TRANSFORM_CHANGED, this, this.childMoved);
  }

  private childMoved(bits: number): void {
    if (bits & TransformBit.SCALE) this.setDirty();
  }
}
