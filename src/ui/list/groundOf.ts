import type { Node } from '#engine/scene/Node';
import { NXImage } from '../widgets/NXImage';

/** Pictures with at most this opacity count as marks on the background. */
const MOST_FAINT = 0.5;

/** The picture that lies under the lower or the upper edge of a node: the first one behind it that reaches there. */
export function groundOf(node: Node, isAtTop = false): string | undefined {
  let { x, y } = node;
  y += node.h * ((isAtTop ? 1 : 0) - node.anchor_Y);
  x += node.w * (0.5 - node.anchor_X);
  for (let child = node; child.parent; child = child.parent) {
    const { parent } = child;
    for (let at = child.getSiblingIndex() - 1; at >= 0; at--) {
      const sibling = parent.children[at];
      if (sibling?.visible && sibling.alpha > MOST_FAINT && reaches(sibling, x - sibling.x, y - sibling.y)) {
        const picture = pictureOf(sibling);
        if (picture) return picture;
      }
    }
    const own = pictureOf(parent);
    if (own) return own;
    x += parent.x;
    y += parent.y;
  }
  return undefined;
}

const pictureOf = (node: Node) => node.getComponent(NXImage)?.__nx_skin;

function reaches({ w, h, anchor_X, anchor_Y }: Node, x: number, y: number): boolean {
  return x >= -w * anchor_X && x <= w * (1 - anchor_X) && y >= -h * anchor_Y && y <= h * (1 - anchor_Y);
}
