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

/** Right of this distance from the screen's left edge, the hand is mirrored to stay on the screen. */
const MIRROR_FROM_X = 600;
/** Distance from the fingertip to the other end of the picture. */
const HAND_HEIGHT = 120;
/** At a close button at least this much of the hand has to be visible. */
const FINGER_HEIGHT = 48;
/** The picture is slanted. Turned by this angle it is upright, to fit between a close button and a purse. */
const UPRIGHT = 45;
/** The fingertip reaches this far into a button, so that a tap there hits it and its label stays readable. */
const REACH = 6;
/** The same for a close button, whose picture is smaller than the area that takes taps. */
const REACH_TO_CROSS = 18;

/** The hand that points. It takes no touches, as the player presses the real button under it. */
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
   * Points at a node, for any camera, and hides when the node is hidden. It points at a button from below, or from
   * above near the screen's lower end, as from the side it would also point at the neighbour. On a card, a slot, a row
   * or an icon it points at the middle, as the next one may begin right below.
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
    // At a close button, the hand may reach into the margin below the safe area of a tall phone.
    const room = isCross ? FINGER_HEIGHT - ScreenMetrics.UISafeBottom : HAND_HEIGHT;
    const fitsBelow = y + lower - room > -layer.h * layer.anchor_Y;
    const fitsAbove = y + upper + room < layer.h * (1 - layer.anchor_Y);
    // From above, the hand leaves the caption of an icon or card readable. At a close button it points away from the
    // middle.
    const isBelow = (isCross ? y < 0 : isLow) ? fitsBelow : !fitsAbove;
    this.spine.scaleY = isBelow ? 1 : -1;
    this.spine.angle = isCross ? -UPRIGHT * this.spine.scaleY : 0;
    this.spine.pos(0, isBelow ? lower : upper);
  }
}

/** Whether tips cover the place. The hand would point at their text or at their buttons. */
function isUnderTips(target: Node, place: Point): boolean {
  const { tips } = TipsMgr.ins;
  if (!tips || !hitsNode(tips.node, place)) return false;
  for (let each = target.parent; each; each = each.parent) if (each === tips.node) return false;
  return true;
}

/** Tells buttons from cards and rows by size. Buttons are low, and large ones are wide; rows are wider still. */
function isButton({ w, h }: Node): boolean {
  return h < 88 || (w > 2 * h && w < 400);
}

function middle({ h, anchor_Y }: Node): { lower: number; upper: number } {
  const y = h * (0.5 - anchor_Y);
  return { lower: y, upper: y };
}

/** Lower and upper edge of a node with all its texts, measured from its origin. A caption may hang below a button. */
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
