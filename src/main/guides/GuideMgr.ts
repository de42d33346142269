import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { BROWSE_SECONDS } from '#engine/controls/Scroller';
import { toNode } from '#engine/scene/Node';
import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { offered } from '#model/lateModel';
import { NetMgr } from '#net/NetMgr';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { FeatureEntries } from '../FeatureEntries';
import { TaskModule } from '../tasks/TaskModule';
import { TaskMsg } from '../tasks/TaskMsg';
import type { BaseGuide, GuideRow } from './BaseGuide';
import type { GuidePanel, GuideStepVo } from './GuideStepVo';
import { GuideTaskModel } from './GuideTaskModel';
import { GuideTemplates, guideOf } from './GuideTemplates';
import { GuideTriggerMgr } from './GuideTriggerMgr';
import { areGuidesOff, isInReach, isTopPanel, isWayOut, windowEvents } from './guideScreen';
import { GuideHandler } from './hand/GuideHandler';
import { PlotScene } from './plot/PlotScene';

declare module '#model/lateModel' {
  interface Managers {
    GuideMgr: GuideMgr;
  }
}

const DELAY_UNIT_MS = 100;

/** Runs the guide of the current main-line task, until the task changes. */
@offered('GuideMgr')
@SingletonM
export class GuideMgr extends Listener {
  declare static readonly ins: GuideMgr;

  currGuide: BaseGuide | undefined;
  /** The hand. Undefined while it loads, and on a channel without guides. */
  guide: GuideHandler | undefined;
  readonly templates = new GuideTemplates();
  /** The last touch while the hand showed was of something else. */
  private hasStrayed = false;
  private isLookingAround = false;

  constructor() {
    super();
    if (areGuidesOff()) return;
    this.regTemp();
    GuideHandler.init(() => this.timer.frameOnce(2, this, this.createHand));
  }

  override regView(): void {
    this.regViewFun(WindowMgr.ins, windowEvents(), this.upDis);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.upDis);
  }

  regTemp(): void {
    FeatureEntries.run('guides', this.templates);
  }

  /** Starts the guide of this row. `complete` selects the guide for a finished task. */
  check(row: GuideRow | undefined, complete = false): void {
    if (!this.guide) return;
    const script = row && this.templates.main.get(complete ? row.templateComplete : row.template);
    if (!row || !script) {
      this.clear();
      return;
    }
    this.currGuide = guideOf(script, this.currGuide);
    void PlotScene.openUI(row.plotId);
    this.currGuide.addParamGuide(() => this.update(), row);
  }

  /** Called after each evaluation. Shows the hand at the step's target, or hides it. */
  update(): void {
    if (GuideTriggerMgr.ins.isLeading) return;
    const step = this.currGuide?.stepVo;
    // Until the server has answered a tap, its task seems undone, and the hand would lead to the button again.
    const isHeld = NetMgr.ins.isTapUnanswered;
    if (isHeld) this.delayUpDis();
    if (!this.guide || !step || PlotScene.showing() || !this.isInSight(step) || (isHeld && !this.guide.isOn(step))) {
      this.clearGuide();
      return;
    }
    // When the plot ends, this runs again. The plot doesn't, as each is played only once.
    if (PlotScene.openUI(step.talkLO?.plotId)) return;
    if (this.guide.update(step)) GuideTriggerMgr.ins.clearGuide();
  }

  /** Evaluates the guide again. Call it after changes without a window event, as in a list, an inner tab or a model. */
  upDis(): void {
    this.currGuide?.checkRun();
  }

  /** Told of every touch that ends: whoever has gone somewhere without the hand isn't led out while busy there. */
  noteTouch(hasStrayed = this.hasStrayed): void {
    this.hasStrayed = this.isLookingAround = hasStrayed;
    if (!hasStrayed) return;
    this.upDis();
    this.timer.once(BROWSE_SECONDS * 1000, this, this.leadBack);
  }

  delayUpDis(tenthsOfSecond = 1): void {
    this.timer.once(DELAY_UNIT_MS * tenthsOfSecond, this, this.upDis);
  }

  /** Reports the guided task as done if its guide has this script. For views with a button that ends the task. */
  submitTaskOf(template: string): void {
    if (this.currGuide?.guide?.template === template) this.currGuide.submitTask();
  }

  checkIsTop(panel: GuidePanel): boolean {
    return isTopPanel(panel);
  }

  /** Hides the hand, unless a guide on demand is using it. */
  clearGuide(): void {
    if (this.guide && !GuideTriggerMgr.ins.currGuide) this.guide.visible = false;
  }

  /** Ends the guide, unless one on demand is running. */
  clear(): void {
    if (!GuideTriggerMgr.ins.currGuide) this.clearCurrGuide();
  }

  clearCurrGuide(): void {
    this.clearGuide();
    App.pool.recover(this.currGuide);
    this.currGuide = undefined;
  }

  /** Ends the guide, and keeps those of the main line from starting again. */
  debugCloseClear(): void {
    this.clearCurrGuide();
    this.templates.main.clear();
  }

  private createHand(): void {
    this.guide = new GuideHandler();
    GuideTriggerMgr.ins.init();
    void this.guide.initData().then(() => GuideTaskModel.ins.update());
  }

  private leadBack(): void {
    this.isLookingAround = false;
    this.upDis();
  }

  private isInSight({ win, showDisfun }: GuideStepVo): boolean {
    const battle = BattleRoomMgr.ins.getCurrentScene();
    if (win && (battle || !this.checkIsTop(win) || !isInReach(win))) return false;
    const target = showDisfun?.();
    if (!target?.visible || (this.isLookingAround && isWayOut(toNode(target)))) return false;
    return toNode(target).activeInHierarchy;
  }
}
