import { Graphics } from '#engine/render/Graphics';
import type { Node } from '#engine/scene/Node';
import { MASK_STYLE } from './look';

/** The side of what covers the whole screen, wherever on it that stands. */
export const COVER_SIDE = 4000;

/** Has the node shade the whole screen. The usual shade is deep enough for texts that stand on it without a paper. */
export function darken(node: Node, alpha = 0.95): void {
  node.addComponent(Graphics).rect(-COVER_SIDE / 2, -COVER_SIDE / 2, COVER_SIDE, COVER_SIDE, { ...MASK_STYLE, alpha });
}
