import type { NodeLike } from '#engine/scene/Component';
import { type Node, type Point, toNode } from '#engine/scene/Node';

/** Places siblings once, when called, in a parent with a centred anchor. Hidden nodes aren't moved. */
export class LayoutUtil {
  /** Places a row within a width: "center", "right", or from the left. If centred, hidden nodes still take a gap. */
  static horizontalStyle(nodes: readonly NodeLike[], width: number, gap: number, align: string): void {
    const shown = nodes.map(toNode).filter((node) => node.visible);
    if (align === 'right') {
      let edge = width / 2;
      for (const node of shown.reverse()) {
        node.x = edge - node.w * (1 - node.anchor_X);
        edge = node.x - node.w * node.anchor_X - gap;
      }
      return;
    }
    const total = shown.reduce((sum, node) => sum + node.w, gap * (nodes.length - 1));
    let edge = align === 'center' ? -total / 2 : -width / 2;
    for (const node of shown) {
      node.x = edge + node.w * node.anchor_X;
      edge += node.w + gap;
    }
  }

  /**
   * Places a column within a height: from the "top" down, or from the bottom up. If centred, the first node is the
   * lowest, and the column hangs by the anchored part of that node.
   */
  static verticalStyle(nodes: readonly NodeLike[], height: number, gap: number, align: string): void {
    const shown = nodes.map(toNode).filter((node) => node.visible);
    if (align === 'top') {
      let edge = height / 2;
      for (const node of shown) {
        node.y = edge - node.h * (1 - node.anchor_Y);
        edge = node.y - node.h * node.anchor_Y - gap;
      }
      return;
    }
    let edge = -height / 2;
    if (align === 'center') {
      const first = nodes[0] && toNode(nodes[0]);
      const hanging = first?.visible ? first.h * first.anchor_Y : 0;
      edge = -(shown.reduce((sum, node) => sum + node.h, gap * (nodes.length - 1)) - hanging) / 2;
    } else shown.reverse();
    for (const node of shown) {
      node.y = edge + node.h * node.anchor_Y;
      edge += node.h + gap;
    }
  }

  /** Centres a row of scaled nodes in the container's width. Hidden nodes count, too. */
  static centerView(container: NodeLike, gap = 0, offsetX = 0, nodes: readonly NodeLike[] = []): void {
    const box = toNode(container);
    const row = nodes.map(toNode);
    const total = row.reduce((sum, node) => sum + scaledWidth(node), gap * (row.length - 1));
    let edge = (box.w - total) / 2 + offsetX - box.anchor_X * box.w;
    for (const node of row) {
      node.x = edge + node.anchor_X * scaledWidth(node);
      edge += scaledWidth(node) + gap;
    }
  }

  /** Places nodes of equal size in rows that wrap at a width. Their parent gets the height of the last row. */
  static centerViewWrap(width: number, gapX = 0, gapY = 0, nodes: readonly NodeLike[] = []): void {
    const row = nodes.map(toNode);
    const [first] = row;
    if (!first) return;
    let total = -gapX;
    let overflowAt = -1;
    row.forEach((node, index) => {
      total += scaledWidth(node) + gapX;
      if (overflowAt < 0 && total > width) overflowAt = index;
    });
    const isWrapped = overflowAt >= 0;
    // A node that is wider than the whole width still gets a row.
    const perRow = Math.max(1, isWrapped ? overflowAt : Math.floor(width / (gapX + first.w)));
    const start = isWrapped ? 0 : width / 2 - total / 2;
    row.forEach((node, index) => {
      node.pos(start + (index % perRow) * (node.w + gapX), Math.floor(index / perRow) * (node.h + gapY));
    });
    const last = row.at(-1) as Node;
    if (last.parent) last.parent.h = last.y + last.h;
  }

  /** Places nodes on a grid: "left" row by row, "top" column by column. The second argument isn't used. */
  static imitateListStyle(
    nodes: readonly NodeLike[],
    _unused?: unknown,
    perLine = 3,
    gapX = 40,
    gapY = 20,
    offset: Readonly<Point> = { x: 0, y: 0 },
    mode = 'left',
  ): void {
    if (mode !== 'left' && mode !== 'top') return;
    nodes.map(toNode).forEach((node, index) => {
      const along = index % perLine;
      const line = Math.floor(index / perLine);
      const column = mode === 'left' ? along : line;
      const row = mode === 'left' ? line : along;
      node.pos(
        column * (node.w + gapX) + offset.x + node.w * node.anchor_X,
        row * (node.h + gapY) + offset.y + node.h * node.anchor_Y,
      );
    });
  }
}

function scaledWidth(node: Node): number {
  return node.w * node.scaleX;
}
