import type { AStarLinkNode } from './AStarGrid';

/** The cells that a search may go on from, the most promising on top. Of equals the earlier one stays above. */
export class AStarHeap {
  /** Begins at 1, so that the children of k are 2k and 2k + 1. */
  private readonly nodes: (AStarLinkNode | undefined)[] = [undefined];

  insert(node: AStarLinkNode): void {
    const { nodes } = this;
    let at = nodes.push(node) - 1;
    for (let above = at >> 1; above > 0 && node.f < this.costAt(above); above = at >> 1) {
      nodes[at] = nodes[above];
      nodes[above] = node;
      at = above;
    }
  }

  pop(): AStarLinkNode | undefined {
    const { nodes } = this;
    if (nodes.length < 2) return undefined;
    const top = nodes[1];
    const last = nodes.pop() as AStarLinkNode;
    if (nodes.length > 1) this.sink(last);
    return top;
  }

  /** Puts the node on top, and lets it down to its place. */
  private sink(node: AStarLinkNode): void {
    const { nodes } = this;
    let at = 1;
    for (;;) {
      const left = at * 2;
      const child = this.costAt(left + 1) < this.costAt(left) ? left + 1 : left;
      if (this.costAt(child) >= node.f) break;
      nodes[at] = nodes[child];
      at = child;
    }
    nodes[at] = node;
  }

  private costAt(index: number): number {
    return this.nodes[index]?.f ?? Number.POSITIVE_INFINITY;
  }
}
