import type { Node } from '../scene/Node';
import { heightOf, type LineOptions, placeLine, widthOf } from './line';

export interface GridOptions extends LineOptions {
  /** Number of nodes per line. 0 means as many as fit into the width. */
  columns: number;
  lineGap: number;
}

/** Divides the nodes into the lines of a grid that is as wide as the box. */
function linesOf(box: Node, nodes: readonly Node[], options: GridOptions): Node[][] {
  const lines: Node[][] = [];
  const room = box.w - options.left - options.right;
  let line: Node[] = [];
  let taken = 0;
  for (const node of nodes) {
    const width = widthOf(node);
    const isFull =
      options.columns > 0 ? line.length >= options.columns : line.length > 0 && taken + width > room + 0.01;
    if (isFull) {
      lines.push(line);
      line = [];
      taken = 0;
    }
    line.push(node);
    taken += width + options.gap;
  }
  if (line.length > 0) lines.push(line);
  return lines;
}

function lineHeight(line: readonly Node[]): number {
  return line.reduce((height, node) => Math.max(height, heightOf(node)), 0);
}

/** The height of a grid that is as wide as the box, with its paddings. */
export function gridHeight(box: Node, nodes: readonly Node[], options: GridOptions): number {
  const lines = linesOf(box, nodes, options);
  const gaps = options.lineGap * Math.max(0, lines.length - 1);
  return lines.reduce((height, line) => height + lineHeight(line), 0) + gaps + options.top + options.bottom;
}

/** Places the nodes in lines from the top down. A shorter last line begins where the others do. */
export function placeGrid(box: Node, nodes: readonly Node[], options: GridOptions): void {
  const lines = linesOf(box, nodes, options);
  const first = lines[0];
  if (!first) return;
  const widest = first.reduce((width, node) => width + widthOf(node), options.gap * (first.length - 1));
  const room = Math.max(0, box.w - options.left - options.right - widest);
  const indent = options.justify === 'center' ? room / 2 : options.justify === 'end' ? room : 0;
  const line = { ...options, justify: 'start', align: 'center', left: options.left + indent } as const;
  let { top } = options;
  for (const nodesOfLine of lines) {
    const height = lineHeight(nodesOfLine);
    placeLine(box, nodesOfLine, { ...line, top, bottom: box.h - top - height });
    top += height + options.lineGap;
  }
}
