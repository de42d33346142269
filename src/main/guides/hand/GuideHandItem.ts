import { component } from '#engine/scene/ClassRegistry';
import type { Node, Point } from '#engine/scene/Node';
import { App } from '#framework/App';
import { LayerType } from '#ui/layers/LayerType';
import { SpineEvent } from '#ui/spine/SpineEvent';
import { isFoldedAway } from '../../scene/isFoldedAway';
import { GuideHandItemH } from './GuideHandItem.h';

/** Further right than this, counted from the screen's left edge, the hand would leave the screen. */
const MIRROR_FROM_X = 600;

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

  /** Points at the node's origin, whichever camera draws it. It hides with what the node lies in. */
  setTarget(target: Node | undefined): void {
    const layer = App.gui.getLayerByName(LayerType.GUIDE);
    this.visible = !!target && !!layer && !isFoldedAway(target);
    if (!target || !layer) return;
    if (this.parent !== layer) layer.addChildLast(this);
    this.point.x = this.point.y = 0;
    const { x, y } = target.localToGlobal(this.point, layer);
    this.scaleX = x + layer.w * layer.anchor_X > MIRROR_FROM_X ? -1 : 1;
    this.pos(x, y);
  }
}
