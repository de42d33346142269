import { boxOf } from '../scene/boxOf';
import type { Node } from '../scene/Node';

/** Alignment of nodes across the direction of a row or column. "none" doesn't move them. */
export type CrossAlign = 'none' | 'start' | 'center' | 'end';
/** Alignment of the nodes along the direction, if there is room left. */
export type LineJustify = 'start' | 'center' | 'end';

export interface LineOptions {
  isRow: boolean;
  /** From right to left, or from the bottom to the top. */
  isReversed: boolean;
  gap: number;
  left: number;
  right: number;
  top: number;
  bottom: number;
  align: CrossAlign;
  justify: LineJustify;
}

export function widthOf(node: Node): number {
  return node.w * Math.abs(node.scaleX);
}

export function heightOf(node: Node): number {
  return node.h * Math.abs(node.scaleY);
}

/** The x of a node whose left edge is at `left`. */
export function xFromLeft(node: Node, left: number): number {
  return left + widthOf(node) * (node.scaleX < 0 ? 1 - node.anchor_X : node.anchor_X);
}

/** The y of a node whose upper edge is at `top`. */
export function yFromTop(node: Node, top: number): number {
  return top - heightOf(node) * (node.scaleY < 0 ? node.anchor_Y : 1 - node.anchor_Y);
}

/** The size of a box that holds the nodes in one line, paddings included. */
export function lineSize(nodes: readonly Node[], options: LineOptions): { w: number; h: number } {
  const gaps = options.gap * Math.max(0, nodes.length - 1);
  let w = 0;
  let h = 0;
  for (const node of nodes) {
    w = options.isRow ? w + widthOf(node) : Math.max(w, widthOf(node));
    h = options.isRow ? Math.max(h, heightOf(node)) : h + heightOf(node);
  }
  return {
    w: w + options.left + options.right + (options.isRow ? gaps : 0),
    h: h + options.top + options.bottom + (options.isRow ? 0 : gaps),
  };
}

/** Puts the nodes side by side, or below one another, inside the rectangle of `box`, their parent. */
export function placeLine(box: Node, nodes: readonly Node[], options: LineOptions): void {
  const inner = boxOf(box);
  const left = inner.left + options.left;
  const right = inner.right - options.right;
  const top = inner.top - options.top;
  const bottom = inner.bottom + options.bottom;
  const taken = lineSize(nodes, options);
  const room = options.isRow ? box.w - taken.w : box.h - taken.h;
  const before = options.justify === 'center' ? room / 2 : options.justify === 'end' ? room : 0;
  let at = before;
  for (const node of nodes) {
    const length = options.isRow ? widthOf(node) : heightOf(node);
    if (options.isRow) {
      const x = xFromLeft(node, options.isReversed ? right - at - length : left + at);
      node.pos(x, acrossRow(node, options.align, top, bottom));
    } else {
      const y = yFromTop(node, options.isReversed ? bottom + at + length : top - at);
      node.pos(acrossColumn(node, options.align, left, right), y);
    }
    at += length + options.gap;
  }
}

function acrossRow(node: Node, align: CrossAlign, top: number, bottom: number): number {
  if (align === 'none') return node.y;
  const room = top - bottom - heightOf(node);
  return yFromTop(node, top - (align === 'center' ? room / 2 : align === 'end' ? room : 0));
}

function acrossColumn(node: Node, align: CrossAlign, left: number, right: number): number {
  if (align === 'none') return node.x;
  const room = right - left - widthOf(node);
  return xFromLeft(node, left + (align === 'center' ? room / 2 : align === 'end' ? room : 0));
}
