import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { Node } from '#engine/scene/Node';
import { LookPicture } from '../layout/look';
import { addPicture } from '../layout/pieces/picture';
import { groundOf } from './groundOf';

const DEPTH = 40;
const UPSIDE_DOWN = 180;
/** An element that reaches less far over the edge, or into the view, is not cut. */
const LEAST_CUT = 8;
/** What a list fades into, by the picture that it lies on. On any other the cut itself says that it goes on. */
const FADES: Readonly<Record<string, string>> = {
  [LookPicture.window]: LookPicture.fadeToWindow,
  [LookPicture.card]: LookPicture.fadeToCard,
  [LookPicture.tips]: LookPicture.fadeToTips,
};

/** Lets the elements that are cut off at the edges of a scrolling part fade into the ground, so that they lead on. */
@component('EdgeShade')
export class EdgeShade extends Component {
  /** Without it there is no shade. */
  content: Node | null = null;
  private above: Node | null = null;
  private below: Node | null = null;
  private beside: Node | null = null;
  /** By their angle, known from the first cut on; empty for none. */
  private readonly pictures = new Map<number, string>();
  private wasCut = false;

  override lateUpdate(): void {
    const { node, content } = this;
    if (!content) {
      for (const shade of [this.above, this.below, this.beside]) if (shade) shade.visible = false;
      return;
    }
    const bottom = -node.h * node.anchor_Y;
    const right = node.w * (1 - node.anchor_X);
    const top = bottom + node.h;
    const isCutAbove = content.y + content.h * (1 - content.anchor_Y) > top + LEAST_CUT && cutsAcross(content, top);
    const isCutBelow = content.y - content.h * content.anchor_Y < bottom - LEAST_CUT && cutsAcross(content, bottom);
    const isCutBeside =
      content.x + content.w * (1 - content.anchor_X) > right + LEAST_CUT && cutsBeside(content, right);
    // A window's paper takes its size at the end of a frame: at the first cut it may not yet reach down here.
    if (!this.wasCut) {
      this.wasCut = isCutAbove || isCutBelow || isCutBeside;
      return;
    }
    if (isCutAbove) {
      this.above ??= this.addFade(UPSIDE_DOWN);
      this.above?.size(node.w, DEPTH).pos(right - node.w / 2, top - DEPTH / 2);
    }
    if (isCutBelow) {
      this.below ??= this.addFade(0);
      this.below?.size(node.w, DEPTH).pos(right - node.w / 2, bottom + DEPTH / 2);
    }
    if (isCutBeside) {
      this.beside ??= this.addFade(90);
      this.beside?.size(node.h, DEPTH).pos(right - DEPTH / 2, bottom + node.h / 2);
    }
    if (this.above) this.above.visible = isCutAbove;
    if (this.below) this.below.visible = isCutBelow;
    if (this.beside) this.beside.visible = isCutBeside;
  }

  private addFade(angle: number): Node | null {
    const picture = this.pictures.get(angle) ?? FADES[groundOf(this.node, angle === UPSIDE_DOWN) ?? ''] ?? '';
    this.pictures.set(angle, picture);
    if (!picture) return null;
    const fade = addPicture(new Node('edgeFade'), picture, true).node;
    fade.angle = angle;
    this.node.addChildLast(fade);
    return fade;
  }
}

/** Whether an element lies on both sides of this height. */
function cutsAcross(content: Node, edge: number): boolean {
  return content.children.some(({ visible, y, h, anchor_Y }) => {
    const low = content.y + y - h * anchor_Y;
    return visible && low < edge - LEAST_CUT && low + h > edge + LEAST_CUT;
  });
}

function cutsBeside(content: Node, edge: number): boolean {
  return content.children.some(({ visible, x, w, anchor_X }) => {
    const left = content.x + x - w * anchor_X;
    return visible && left < edge - LEAST_CUT && left + w > edge + LEAST_CUT;
  });
}
