import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { Node } from '#engine/scene/Node';
import { LookPicture } from '../layout/look';
import { addPicture } from '../layout/pieces/picture';
import { EmptyStateView } from '../widgets/EmptyStateView';
import { groundOf } from './groundOf';

const DEPTH = 40;
/** An element counts as cut off only if it reaches at least this far over the edge and into the view. */
const LEAST_CUT = 8;
/** A narrower part stands beside something, and needs no hills below it. */
const LEAST_WIDTH = 480;
/** Not kept from the start like the pictures of every window: it comes with the first list that is short. */
const HILLS_PICTURE = 'ui_vista_pine';
/** Of the hills, for their width: the picture, and what is to be seen of it. */
const [HILLS, PEAKS] = [400 / 640, 0.48];
/** What a list fades into, by the picture that it lies on. On any other the cut itself says that it goes on. */
const FADES: Readonly<Record<string, string>> = {
  [LookPicture.window]: LookPicture.fadeToWindow,
  [LookPicture.card]: LookPicture.fadeToCard,
  [LookPicture.tips]: LookPicture.fadeToTips,
};

/**
 * What a scrolling part ends in: an element that is cut off at an edge fades into the ground, so that it leads on, and
 * where a window's paper is left empty, there are hills.
 */
@component('EdgeShade')
export class EdgeShade extends Component {
  /** The content that scrolls. Without it there is no shade. */
  content: Node | null = null;
  private above: Node | null = null;
  private below: Node | null = null;
  private beside: Node | null = null;
  private hills: Node | null = null;
  /** The pictures that lie under the lower and the upper edge, known from the first time on that they matter. */
  private ground: string | undefined;
  private groundAbove: string | undefined;
  private hasEnd = false;

  override lateUpdate(): void {
    const { node, content } = this;
    if (!content) {
      for (const shade of [this.above, this.below, this.beside, this.hills]) if (shade) shade.visible = false;
      return;
    }
    const bottom = -node.h * node.anchor_Y;
    const right = node.w * (1 - node.anchor_X);
    const top = bottom + node.h;
    const low = content.y - content.h * content.anchor_Y;
    const isEmptyBelow = node.w >= LEAST_WIDTH && low > bottom + node.w * PEAKS && !hasEmptyState(node);
    const isCutAbove = low + content.h > top + LEAST_CUT && cutsAcross(content, top);
    const isCutBelow = low < bottom - LEAST_CUT && cutsAcross(content, bottom);
    const isCutBeside =
      content.x + content.w * (1 - content.anchor_X) > right + LEAST_CUT && cutsBeside(content, right);
    // A window's paper takes its size at the end of a frame: at first it may not yet reach down here.
    if (!this.hasEnd) {
      this.hasEnd = isEmptyBelow || isCutAbove || isCutBelow || isCutBeside;
      return;
    }
    this.ground ??= groundOf(node) ?? '';
    if (isEmptyBelow && this.ground === LookPicture.window) {
      this.hills ??= this.addHills();
      this.hills.size(node.w, node.w * HILLS).pos(right - node.w / 2, bottom + (node.w * HILLS) / 2);
    }
    if (isCutAbove) {
      this.groundAbove ??= groundOf(node, true) ?? '';
      this.above ??= this.addFade(180, this.groundAbove);
      this.above?.size(node.w, DEPTH).pos(right - node.w / 2, top - DEPTH / 2);
    }
    if (isCutBelow) {
      this.below ??= this.addFade(0, this.ground);
      this.below?.size(node.w, DEPTH).pos(right - node.w / 2, bottom + DEPTH / 2);
    }
    if (isCutBeside) {
      this.beside ??= this.addFade(90, this.ground);
      this.beside?.size(node.h, DEPTH).pos(right - DEPTH / 2, bottom + node.h / 2);
    }
    if (this.above) this.above.visible = isCutAbove;
    if (this.below) this.below.visible = isCutBelow;
    if (this.beside) this.beside.visible = isCutBeside;
    if (this.hills) this.hills.visible = isEmptyBelow;
  }

  private addHills(): Node {
    const hills = addPicture(new Node('hills'), HILLS_PICTURE, true).node;
    hills.alpha = 0.4;
    this.node.addChildAt(hills, 0);
    return hills;
  }

  private addFade(angle: number, ground: string): Node | null {
    const picture = FADES[ground];
    if (!picture) return null;
    const fade = addPicture(new Node('edgeFade'), picture, true).node;
    fade.angle = angle;
    this.node.addChildLast(fade);
    return fade;
  }
}

/** Its own, or one that lies over it: that has a picture, too. */
function hasEmptyState({ parent, children }: Node): boolean {
  const isShown = (node: Node) => node.visible && !!node.getComponent(EmptyStateView);
  return children.some(isShown) || !!parent?.children.some(isShown);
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
