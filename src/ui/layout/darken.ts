import { Graphics } from '#engine/render/Graphics';
import type { Node } from '#engine/scene/Node';
import { MASK_STYLE } from './look';

/** Larger than any screen. */
const SIDE = 4000;

/** Has the node shade the whole screen. The usual shade is deep enough for texts that stand on it without a paper. */
export function darken(node: Node, alpha = 0.95): void {
  node.addComponent(Graphics).rect(-SIDE / 2, -SIDE / 2, SIDE, SIDE, { ...MASK_STYLE, alpha });
}
