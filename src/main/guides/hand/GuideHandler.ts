import { isLookedThrough } from '#engine/controls/Scroller';
import type { NodeLike } from '#engine/scene/Component';
import { type Node, toNode } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { LayerType } from '#ui/layers/LayerType';
import { UIUtil } from '#ui/UIUtil';
import { GuideMgr } from '../GuideMgr';
import type { GuideStepVo } from '../GuideStepVo';
import { GuideHandItem } from './GuideHandItem';

const FOLLOW_MS = 200;
const AUTO_CLICK_MS = 3000;

/** Keeps the hand on its target. Both guide managers share this one hand. */
export class GuideHandler {
  hand: GuideHandItem | null = null;
  /** What the hand shows; nothing while it is hidden. */
  target: Node | undefined;
  private isShown: boolean | undefined;

  static init(onLoaded: () => void): void {
    void App.loader.preloadUI(GuideHandItem).then(onLoaded);
  }

  get visible(): boolean {
    return this.isShown ?? false;
  }
  set visible(isShown: boolean) {
    if (isShown === this.isShown) return;
    App.timer.clearAll(this);
    this.isShown = isShown;
    if (this.hand) this.hand.visible = isShown;
    if (isShown) App.timer.loop(FOLLOW_MS, this, this.upPosition);
    else this.target = undefined;
  }

  async initData(): Promise<void> {
    const layer = App.gui.getLayerByName(LayerType.GUIDE);
    this.hand = layer ? await UIUtil.imlpComponent(true, layer, GuideHandItem) : null;
    if (this.hand) this.hand.visible = false;
  }

  /** Whether the hand points at the step's target already. */
  isOn({ showDisfun }: GuideStepVo): boolean {
    const target = showDisfun?.();
    return !!target && toNode(target) === this.target;
  }

  /** Points at the step's target. False if the hand isn't shown. */
  update(step: GuideStepVo | undefined): boolean {
    if (!this.hand) return false;
    const target = step?.showDisfun?.();
    if (!step || !target?.visible) {
      GuideMgr.ins.clearGuide();
      return false;
    }
    this.target = toNode(target);
    this.visible = true;
    this.upPosition();
    App.timer.clear(this, this.autoClick);
    if (step.autoClick) App.timer.once(AUTO_CLICK_MS, this, this.autoClick, [target, step.clickFun]);
    return true;
  }

  upPosition(): void {
    const { target } = this;
    if (!target?.isValid) this.visible = false;
    else if (target.activeInHierarchy) this.hand?.setTarget(target);
    // A list with new data hides its cells until the end of the frame.
    else App.timer.frameOnce(1, this, this.placeHand);
    // When a list scrolls, the target's cell may be used for another row.
    if (target && (!target.activeInHierarchy || isLookedThrough(target))) GuideMgr.ins.upDis();
  }

  private placeHand(): void {
    if (this.target?.isValid) this.hand?.setTarget(this.target);
  }

  /** Presses the target as a tap would. */
  timeoutClick(target: NodeLike): void {
    toNode(target).event(NodeEvent.TOUCH_END, target);
  }

  destroy(): void {
    this.visible = false;
    this.hand?.node.destroy();
    this.hand = null;
  }

  private autoClick(target: NodeLike, click?: () => void): void {
    if (click) click();
    else this.timeoutClick(target);
  }
}
