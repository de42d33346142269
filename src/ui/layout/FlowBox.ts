import { gridHeight, placeGrid } from '#engine/layout/grid';
import { Layout } from '#engine/layout/Layout';
import { heightOf, type LineOptions, lineSize, placeLine, widthOf } from '#engine/layout/line';
import type { Node } from '#engine/scene/Node';
import { type Box, isFlowing, type Part, type Place } from './Piece';

export type FlowKind = 'row' | 'column' | 'grid' | 'stack';

export interface FlowOptions {
  /** Distance between neighbours. The default is 16. */
  gap?: number;
  /** Distance to the box's edges: one number, or [top, right, bottom, left]. */
  pad?: number | readonly [number, number, number, number];
  /** Alignment across the direction. The default is the centre. */
  align?: 'start' | 'center' | 'end';
  /** Alignment along the direction, if there is room left. By default a row is centred, a column begins at the top. */
  justify?: 'start' | 'center' | 'end';
  /** Number of elements per line of a grid. By default as many as fit. */
  columns?: number;
  /** Whether the elements are placed again when one is added, hidden or resized. True for boxes without elements. */
  live?: boolean;
}

/** Places elements without a place of their own one after another, in a row, column, grid or stack. */
export class FlowBox implements Box {
  private readonly line: LineOptions;

  constructor(
    readonly kind: FlowKind,
    private readonly options: FlowOptions,
  ) {
    const { pad = 0 } = options;
    const [top, right, bottom, left] = typeof pad === 'number' ? [pad, pad, pad, pad] : pad;
    this.line = {
      isRow: kind !== 'column',
      isReversed: false,
      gap: options.gap ?? 16,
      top,
      right,
      bottom,
      left,
      align: options.align ?? 'center',
      justify: options.justify ?? (kind === 'column' ? 'start' : 'center'),
    };
  }

  /** Adds a layout component to the node, for elements that code adds and removes while the game runs. */
  keepLive(node: Node, place: Place): Layout | null {
    if (this.kind === 'stack') return null;
    const layout = node.addComponent(Layout);
    const { line } = this;
    layout.type = this.kind === 'row' ? 'horizontal' : this.kind === 'column' ? 'vertical' : 'grid';
    layout.spacingX = layout.spacingY = line.gap;
    layout.paddingTop = line.top;
    layout.paddingRight = line.right;
    layout.paddingBottom = line.bottom;
    layout.paddingLeft = line.left;
    layout.align = line.align;
    layout.justify = line.justify;
    layout.columns = this.options.columns ?? 0;
    const [length, across] = this.kind === 'row' ? [place.w, place.h] : [place.h, place.w];
    if (length === undefined && !place.grow)
      layout.resizeMode = across === undefined && !place.fill ? 'container' : 'length';
    return layout;
  }

  measure(part: Part): void {
    const { node, place } = part;
    // Nodes that code has added are measured by the live layout.
    if (part.parts.length === 0 && node.children.length > 0) return;
    const nodes = flowing(part).map((each) => each.node);
    const { w, h } = this.kind === 'grid' ? this.gridSize(node, nodes, place.w) : this.contentSize(nodes);
    node.size(place.w ?? w, place.h ?? h);
  }

  arrange(part: Part): void {
    this.place(part.node, flowing(part));
    part.parts.forEach((each, index) => {
      const below = part.parts[index - 1];
      if (each.place.over && below) centerOver(each.node, below.node);
    });
  }

  private contentSize(nodes: readonly Node[]): { w: number; h: number } {
    const { line } = this;
    if (this.kind !== 'stack') return lineSize(nodes, line);
    return {
      w: line.left + line.right + Math.max(0, ...nodes.map(widthOf)),
      h: line.top + line.bottom + Math.max(0, ...nodes.map(heightOf)),
    };
  }

  /** Size of a grid. Without a width, the first line determines it. The number of lines depends on the width. */
  private gridSize(node: Node, nodes: readonly Node[], width: number | undefined): { w: number; h: number } {
    if (width === undefined) node.w = lineSize(nodes.slice(0, this.options.columns ?? nodes.length), this.line).w;
    return { w: node.w, h: gridHeight(node, nodes, this.grid()) };
  }

  private place(node: Node, flow: readonly Part[]): void {
    const nodes = flow.map((each) => each.node);
    if (this.kind === 'grid') {
      placeGrid(node, nodes, this.grid());
      return;
    }
    this.stretch(node, flow);
    if (this.kind !== 'stack') placeLine(node, nodes, this.line);
    else for (const each of nodes) placeLine(node, [each], { ...this.line, justify: 'center', align: 'center' });
  }

  private grid() {
    return { ...this.line, columns: this.options.columns ?? 0, lineGap: this.line.gap };
  }

  /** Gives growing elements the room that is left along the direction, and filling ones the whole room across it. */
  private stretch(node: Node, flow: readonly Part[]): void {
    const { line, kind } = this;
    const innerW = node.w - line.left - line.right;
    const innerH = node.h - line.top - line.bottom;
    if (kind !== 'stack') this.grow(flow, line.isRow ? innerW : innerH);
    for (const { node: child, place } of flow) {
      if (!place.fill) continue;
      if ((kind === 'stack' || !line.isRow) && place.w === undefined) child.w = innerW;
      if ((kind === 'stack' || line.isRow) && place.h === undefined) child.h = innerH;
    }
  }

  /** Divides the part of `length` that the other elements leave among the growing ones. */
  private grow(flow: readonly Part[], length: number): void {
    const { isRow, gap } = this.line;
    const growing = flow.filter((each) => grows(each, isRow));
    const others = flow.filter((each) => !growing.includes(each)).map((each) => each.node);
    const taken = others.reduce((sum, each) => sum + (isRow ? widthOf(each) : heightOf(each)), 0);
    const share = Math.max(0, (length - gap * (flow.length - 1) - taken) / growing.length);
    for (const each of growing) each.node[isRow ? 'w' : 'h'] = share;
  }
}

function flowing(part: Part): Part[] {
  return part.parts.filter((each) => isFlowing(each.place) && !each.isLeftOut);
}

function centerOver(node: Node, below: Node): void {
  node.pos(
    below.x + below.w * (0.5 - below.anchor_X) + node.w * (node.anchor_X - 0.5),
    below.y + below.h * (0.5 - below.anchor_Y) + node.h * (node.anchor_Y - 0.5),
  );
}

function grows({ place }: Part, isRow: boolean): boolean {
  return !!place.grow && (isRow ? place.w : place.h) === undefined;
}
