import type { Node } from '#engine/scene/Node';

/** How many nodes a tree has, with its root. */
export const nodesIn = (node: Node): number => node.children.reduce((sum, child) => sum + nodesIn(child), 1);
