import { hitsNode } from '#engine/input/hitTest';
import { component } from '#engine/scene/ClassRegistry';
import type { Node, Point } from '#engine/scene/Node';
import { Label } from '#engine/text/Label';
import { App } from '#framework/App';
import { LayerType } from '#ui/layers/LayerType';
import { ScreenMetrics } from '#ui/layers/ScreenMetrics';
import { SpineEvent } from '#ui/spine/SpineEvent';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { isFoldedAway } from '../../scene/isFoldedAway';
import { GuideHandItemH } from './GuideHandItem.h';

/** Further right than this, counted from the screen's left edge, the hand would leave the screen. */
const MIRROR_FROM_X = 600;
/** How far the picture reaches from its fingertip. */
const HAND_HEIGHT = 120;
/** As much of it must be seen beside a cross. */
const FINGER_HEIGHT = 48;
/** Turned by this from pointing at a slant, it points straight up or down: between a cross and the purse beside it. */
const UPRIGHT = 45;
/** How far the fingertip reaches into a button: a tap right there hits it, and the light leaves the label readable. */
const REACH = 6;
/** A cross is drawn smaller than what takes its taps. */
const REACH_TO_CROSS = 18;

/** The hand that points. It takes no touches: the player presses the real button under it. */
@component('GuideHandItem')
export class GuideHandItem extends GuideHandItemH {
  override autodestroy = false;
  private readonly point: Point = { x: 0, y: 0 };

  override onInit(): void {
    this.spine.on(SpineEvent.LOADED, this, () => this.onVisible(this.visible));
  }

  override onVisible(isVisible: boolean): void {
    this.spine.visible = isVisible;
    if (isVisible) this.spine.playDefault(true);
    else this.spine.stopAni();
  }

  /**
   * Stands at the node's origin, whichever camera draws it, and hides with what the node lies in. Its picture points at
   * a button from below, or from above where the screen ends below: from the side it would point at the neighbour as
   * well. On a card, a slot, a row or an icon the finger lies in the middle: the next one may begin right below.
   */
  setTarget(target: Node | undefined): void {
    const layer = App.gui.getLayerByName(LayerType.GUIDE);
    if (!target || !layer) {
      this.visible = false;
      return;
    }
    this.point.x = this.point.y = 0;
    const { x, y } = target.localToGlobal(this.point, layer);
    this.visible = !isFoldedAway(target) && !isUnderTips(target, layer.localToWorld({ x, y }));
    if (this.parent !== layer) layer.addChildLast(this);
    this.scaleX = x + layer.w * layer.anchor_X > MIRROR_FROM_X ? -1 : 1;
    this.pos(x, y);
    const isLow = isButton(target);
    const isCross = target.name === 'closeBtn' || target.name === 'quitBtn';
    const { lower, upper } = isLow ? edges(target, isCross ? REACH_TO_CROSS : REACH) : middle(target);
    // On a tall phone the finger may lie over what the layers leave free.
    const room = isCross ? FINGER_HEIGHT - ScreenMetrics.UISafeBottom : HAND_HEIGHT;
    const fitsBelow = y + lower - room > -layer.h * layer.anchor_Y;
    const fitsAbove = y + upper + room < layer.h * (1 - layer.anchor_Y);
    // The caption of an icon or a card hangs at its foot. From a cross the words lie towards the middle of the screen.
    const isBelow = (isCross ? y < 0 : isLow) ? fitsBelow : !fitsAbove;
    this.spine.scaleY = isBelow ? 1 : -1;
    this.spine.angle = isCross ? -UPRIGHT * this.spine.scaleY : 0;
    this.spine.pos(0, isBelow ? lower : upper);
  }
}

/** Whether tips lie over the place: the hand would point at what they say, or at the way that they offer. */
function isUnderTips(target: Node, place: Point): boolean {
  const { tips } = TipsMgr.ins;
  if (!tips || !hitsNode(tips.node, place)) return false;
  for (let each = target.parent; each; each = each.parent) if (each === tips.node) return false;
  return true;
}

/** Buttons are low, and the greatest are wide as well. A row of a list is wider still. */
function isButton({ w, h }: Node): boolean {
  return h < 88 || (w > 2 * h && w < 400);
}

function middle({ h, anchor_Y }: Node): { lower: number; upper: number } {
  const y = h * (0.5 - anchor_Y);
  return { lower: y, upper: y };
}

/** Of a node, seen from its origin, with room for all its texts: a caption may hang below its button. */
function edges(target: Node, reach: number): { lower: number; upper: number } {
  let lower = -target.h * target.anchor_Y;
  let upper = target.h * (1 - target.anchor_Y);
  const visit = (node: Node) => {
    if (!node.visible) return;
    if (node.getComponent(Label)?.text) {
      const { y } = target.worldToLocal(node.localToWorld({ x: 0, y: -node.h * node.anchor_Y }));
      lower = Math.min(lower, y);
      upper = Math.max(upper, y + node.h);
    }
    for (const child of node.children) visit(child);
  };
  visit(target);
  return { lower: lower + reach, upper: upper - reach };
}
