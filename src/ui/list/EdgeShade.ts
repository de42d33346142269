import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { Node } from '#engine/scene/Node';
import { LookPicture } from '../layout/look';
import { addPicture } from '../layout/pieces/picture';

const DEPTH = 32;
/** Less than this is the distance to the end, not a further row. */
const LEAST_HIDDEN = 20;

/** Shades the edge of a scrolling part behind which its content goes on, so that a row that is cut off there leads on. */
@component('EdgeShade')
export class EdgeShade extends Component {
  /** Without it there is no shade. */
  content: Node | null = null;
  private below: Node | null = null;
  private beside: Node | null = null;

  override lateUpdate(): void {
    const { node, content } = this;
    if (!content) {
      for (const shade of [this.below, this.beside]) if (shade) shade.visible = false;
      return;
    }
    const bottom = -node.h * node.anchor_Y;
    const right = node.w * (1 - node.anchor_X);
    const hiddenBelow = bottom - (content.y - content.h * content.anchor_Y);
    const hiddenBeside = content.x + content.w * (1 - content.anchor_X) - right;
    if (hiddenBelow > LEAST_HIDDEN) {
      this.below ??= this.addShade(0);
      this.below.size(node.w, DEPTH).pos(right - node.w / 2, bottom + DEPTH / 2);
    }
    if (hiddenBeside > LEAST_HIDDEN) {
      this.beside ??= this.addShade(90);
      this.beside.size(node.h, DEPTH).pos(right - DEPTH / 2, bottom + node.h / 2);
    }
    if (this.below) this.below.visible = hiddenBelow > LEAST_HIDDEN;
    if (this.beside) this.beside.visible = hiddenBeside > LEAST_HIDDEN;
  }

  private addShade(angle: number): Node {
    const shade = addPicture(new Node('edgeShade'), LookPicture.more, true).node;
    shade.angle = angle;
    this.node.addChildLast(shade);
    return shade;
  }
}
