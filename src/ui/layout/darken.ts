import { Graphics } from '#engine/render/Graphics';
import type { Node } from '#engine/scene/Node';
import { MASK_STYLE } from './look';

/** Side of a node that covers the whole screen from any place on it. */
export const COVER_SIDE = 4000;

/** Lets the node darken the whole screen. With the default, text on it is readable without paper. */
export function darken(node: Node, alpha = 0.95): void {
  node.addComponent(Graphics).rect(-COVER_SIDE / 2, -COVER_SIDE / 2, COVER_SIDE, COVER_SIDE, { ...MASK_STYLE, alpha });
}
