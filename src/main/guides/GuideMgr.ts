import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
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
import { areGuidesOff, isInReach, isTopPanel, windowEvents } from './guideScreen';
import { GuideHandler } from './hand/GuideHandler';
import { PlotScene } from './plot/PlotScene';

declare module '#model/lateModel' {
  interface Managers {
    GuideMgr: GuideMgr;
  }
}

const DELAY_UNIT_MS = 100;

/** Runs the guide of the current main-line task, which follows the player until the task changes. */
@offered('GuideMgr')
@SingletonM
export class GuideMgr extends Listener {
  declare static readonly ins: GuideMgr;

  currGuide: BaseGuide | undefined;
  /** The hand; none while it loads, and in a channel without guides. */
  guide: GuideHandler | undefined;
  readonly templates = new GuideTemplates();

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

  /** Runs the guide of the row; with `complete` its form for a finished task. */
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

  /** After each evaluation: shows the hand on the step's target, or hides it. */
  update(): void {
    if (GuideTriggerMgr.ins.isLeading) return;
    const step = this.currGuide?.stepVo;
    // A window that closed with the tap looks as if nothing had been done. Until the answer the hand goes nowhere else.
    const isHeld = NetMgr.ins.isTapUnanswered;
    if (isHeld) this.delayUpDis();
    if (!this.guide || !step || PlotScene.showing() || !this.isInSight(step) || (isHeld && !this.guide.isOn(step))) {
      this.clearGuide();
      return;
    }
    // The end of the plot brings the guide here again, and a plot is played once.
    if (PlotScene.openUI(step.talkLO?.plotId)) return;
    if (this.guide.update(step)) GuideTriggerMgr.ins.clearGuide();
  }

  /** For changes that a guide must see and no window event tells: a list filled, an inner tab, a model. */
  upDis(): void {
    this.currGuide?.checkRun();
  }

  delayUpDis(tenthsOfSecond = 1): void {
    this.timer.once(DELAY_UNIT_MS * tenthsOfSecond, this, this.upDis);
  }

  /** Reports the guided task when the running guide is of this script: for a view whose button ends that task. */
  submitTaskOf(template: string): void {
    if (this.currGuide?.guide?.template === template) this.currGuide.submitTask();
  }

  checkIsTop(panel: GuidePanel): boolean {
    return isTopPanel(panel);
  }

  /** Hides the hand, unless a guide on demand has it. */
  clearGuide(): void {
    if (this.guide && !GuideTriggerMgr.ins.currGuide) this.guide.visible = false;
  }

  /** Drops the guide, unless one on demand runs. */
  clear(): void {
    if (!GuideTriggerMgr.ins.currGuide) this.clearCurrGuide();
  }

  clearCurrGuide(): void {
    this.clearGuide();
    App.pool.recover(this.currGuide);
    this.currGuide = undefined;
  }

  /** No guide of the main line runs any more. */
  debugCloseClear(): void {
    this.clearCurrGuide();
    this.templates.main.clear();
  }

  private createHand(): void {
    this.guide = new GuideHandler();
    GuideTriggerMgr.ins.init();
    void this.guide.initData().then(() => GuideTaskModel.ins.update());
  }

  private isInSight({ win, showDisfun }: GuideStepVo): boolean {
    const battle = BattleRoomMgr.ins.getCurrentScene();
    if (win && (battle || !this.checkIsTop(win) || !isInReach(win))) return false;
    const target = showDisfun?.();
    return !!target?.visible && toNode(target).activeInHierarchy;
  }
}
