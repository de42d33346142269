import type { Node } from '#engine/scene/Node';

/** The topmost visible node below `node` whose name and parents' names fit the path. */
export function findShown(node: Node, [name, ...inner]: readonly string[]): Node | null {
  if (!node.visible) return null;
  for (let i = node.children.length - 1; i >= 0; i--) {
    const child = node.children[i] as Node;
    const found = findShown(child, [name as string, ...inner]);
    if (found) return found;
    if (child.name !== name || !child.visible) continue;
    const target = inner.length ? findShown(child, inner) : child;
    if (target) return target;
  }
  return null;
}
