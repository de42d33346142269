import { CameraMgr } from '#engine/camera/CameraMgr';
import { hitsNode } from '#engine/input/hitTest';
import type { UITouch } from '#engine/input/UITouch';
import { type Node, toNode } from '#engine/scene/Node';
import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { offered } from '#model/lateModel';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { WindowMgr } from '#ui/layers/WindowMgr';
import type { BaseGuide } from './BaseGuide';
import { GuideMgr } from './GuideMgr';
import type { GuidePanel } from './GuideStepVo';
import { type GuideClass, guideOf } from './GuideTemplates';
import { areGuidesOff, isInReach, windowEvents } from './guideScreen';
import type { GuideHandler } from './hand/GuideHandler';

declare module '#model/lateModel' {
  interface Managers {
    GuideTriggerMgr: GuideTriggerMgr;
  }
}

type GuideId = number | string;

/** After this many frames a window that was just opened has its content. */
const SETTLE_FRAMES = 3;

/** Runs guides on demand. Such a guide ends as soon as the player does something else. */
@offered('GuideTriggerMgr')
@SingletonM
export class GuideTriggerMgr extends Listener {
  declare static readonly ins: GuideTriggerMgr;

  currGuide: BaseGuide | undefined;
  private hand: GuideHandler | undefined;
  private templates: ReadonlyMap<string, GuideClass> | undefined;
  private guideId: GuideId | undefined;
  private isPlayersWish = false;
  /** The last target of the hand. */
  private pointed: { target: Node; panel: GuidePanel } | undefined;

  override regView(): void {
    this.regViewFun(WindowMgr.ins, windowEvents(), this.follow);
  }

  init(): void {
    if (areGuidesOff()) return;
    this.templates = GuideMgr.ins.templates.onDemand;
    this.hand = GuideMgr.ins.guide;
  }

  has(guideId: GuideId): boolean {
    return !!this.scriptOf(guideId);
  }

  /** Starts a guide, unless one of the main line runs. A guide that the player has asked for starts all the same. */
  check(guideId: GuideId, isPlayersWish = false): void {
    if (isPlayersWish || !GuideMgr.ins.currGuide) {
      this.timer.frameOnce(SETTLE_FRAMES, this, this.begin, [guideId, isPlayersWish]);
    }
  }

  /** Whether the hand is showing the player something that they have asked for. */
  get isLeading(): boolean {
    return this.isPlayersWish && !!this.pointed;
  }

  upDis(): void {
    this.currGuide?.checkRun();
  }

  /** Called when a touch ends, anywhere on the screen. */
  clickListener(touch: UITouch): void {
    if (this.hand) GuideMgr.ins.noteTouch(this.hand.target && !isOn(this.hand.target, touch));
    if (!this.pointed) return;
    const { target, panel } = this.pointed;
    const goesOn = GuideMgr.ins.checkIsTop(panel) && !this.currGuide?.isLastStep() && isOn(target, touch);
    if (!goesOn) this.clear();
  }

  clear(): void {
    this.clearGuide();
    if (this.hand) this.hand.visible = false;
  }

  /** Ends the guide. The hand stays visible, as another guide may have taken it. */
  clearGuide(): void {
    App.pool.recover(this.currGuide);
    this.currGuide = this.pointed = this.guideId = undefined;
    this.timer.clear(this, this.runAgain);
    if (this.isPlayersWish) GuideMgr.ins.upDis();
    this.isPlayersWish = false;
  }

  private scriptOf(guideId: GuideId): GuideClass | undefined {
    const row = GuideSettingLO.get(guideId);
    return row && this.templates?.get(row.template);
  }

  private follow(): void {
    if (this.guideId !== undefined) this.timer.frameOnce(SETTLE_FRAMES, this, this.runAgain);
  }

  private runAgain(): void {
    if (this.guideId !== undefined) this.run(this.guideId);
  }

  private begin(guideId: GuideId, isPlayersWish: boolean): void {
    this.isPlayersWish = isPlayersWish;
    this.run(guideId);
  }

  private get mustWait(): boolean {
    return !!GuideMgr.ins.currGuide && !this.isPlayersWish;
  }

  private run(guideId: GuideId): void {
    if (this.mustWait) return;
    const script = this.scriptOf(guideId);
    if (!script) {
      this.clear();
      return;
    }
    this.guideId = guideId;
    this.currGuide = guideOf(script, this.currGuide);
    this.currGuide.runParamExe(() => this.update(), GuideSettingLO.get(guideId));
  }

  private update(): void {
    if (this.mustWait) return;
    const step = this.currGuide?.stepVo;
    if (!this.hand || !step || (step.win && !WindowMgr.getPopUp(step.win))) {
      this.clear();
      return;
    }
    // Something has opened over the target by itself, such as an offer or a celebration, and the hand must not point
    // through.
    if (step.win && !isInReach(step.win)) {
      this.hand.visible = false;
      return;
    }
    const target = step.showDisfun?.();
    if (!target?.visible) {
      if (this.isPlayersWish && !this.pointed) this.disappoint();
      return;
    }
    this.pointed = step.win && { target: toNode(target), panel: step.win };
    this.hand.update(step);
  }

  /** Tells the player that there is nothing to press for their wish now. */
  private disappoint(): void {
    this.clear();
    App.tips.toast('眼下还去不了，稍后再来');
  }
}

function isOn(node: Node, touch: UITouch): boolean {
  const camera = CameraMgr.getCamera(node.layer);
  return hitsNode(node, camera ? camera.screenToWorld(touch.getScreenLocation()) : touch.getUILocation());
}
