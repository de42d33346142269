import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import type { ActivityCharge } from '#features/activity/records';
import { App } from '#framework/App';
import { hasId } from '#framework/tally';
import { UiId } from '#framework/UiId';
import { ClaimState, claimStateOf } from '#model/claim/ClaimState';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import type { TableRow } from '#tables/core/TableRow';
import { RiseSteadilyRewardConfigLO } from '#tables/smallEvents/RiseSteadilyRewardConfigLO';
import type { RiseContent, RiseGiftReply, RiseStepClaim } from './records';

export type RiseStep = TableRow<typeof RiseSteadilyRewardConfigLO>;

export enum RiseGiftState {
  LOCKED,
  OFFERED,
  /** Taken for today, or sold out. */
  GONE,
  /** A higher step has the daily gift now. */
  PASSED,
}

/** A ladder of steps, each with a reward, a daily gift and a gift for sale. Every reply brings the whole content. */
export class RiseSteadilyParser extends BaseActivityParser<RiseContent> {
  static current(): RiseSteadilyParser | undefined {
    return ActivityModule.ins.getActivityByUiId(UiId.RISE_STEADILY, RiseSteadilyParser);
  }

  get steps(): readonly RiseStep[] {
    return RiseSteadilyRewardConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  get allScore(): number {
    return (this.content.chargeScore ?? 0) + (this.content.otherScore ?? 0);
  }

  get highestStep(): RiseStep | undefined {
    return this.steps.filter(({ score }) => score <= this.allScore).at(-1);
  }

  /** Where the player has something to do next. */
  get foremostStep(): RiseStep | undefined {
    return this.getCanReward().at(-1) ?? this.highestStep ?? this.steps[0];
  }

  getRewardState({ id, score }: RiseStep): ClaimState {
    return this.allScore < score ? ClaimState.UNREACHED : claimStateOf(true, hasId(this.content.frees, id));
  }

  /** The lowest first; they are claimed from the top down. */
  getCanReward(): RiseStep[] {
    return this.steps.filter((step) => this.getRewardState(step) === ClaimState.CLAIMABLE);
  }

  getFreeGiftState({ id, score }: RiseStep): RiseGiftState {
    if (this.allScore < score) return RiseGiftState.LOCKED;
    if (id !== this.highestStep?.id) return RiseGiftState.PASSED;
    return hasId(this.content.dailyGifts, id) ? RiseGiftState.GONE : RiseGiftState.OFFERED;
  }

  getCurChargeGiftNum({ id }: RiseStep): number {
    return this.content.charges?.[id] ?? 0;
  }

  getChargeGiftState(step: RiseStep): RiseGiftState {
    if (this.allScore < step.score) return RiseGiftState.LOCKED;
    const bought = this.getCurChargeGiftNum(step);
    return bought > 0 && bought >= step.chargeLimit ? RiseGiftState.GONE : RiseGiftState.OFFERED;
  }

  hasSomethingAt(step: RiseStep): boolean {
    return this.getRewardState(step) === ClaimState.CLAIMABLE || this.getFreeGiftState(step) === RiseGiftState.OFFERED;
  }

  /** Whether the event still runs. Its window outlives it, and then tells the player so. */
  checkRunning(): boolean {
    if (!this.isOpen()) App.tips.toast('活动已结束');
    return this.isOpen();
  }

  claim({ id }: RiseStep): void {
    if (this.checkRunning()) ActivityNetCmd.ins.drawItemReward(this.activityId, `${id}`);
  }

  takeFreeGift(step: RiseStep): void {
    if (!this.checkRunning()) return;
    const state = this.getFreeGiftState(step);
    if (state === RiseGiftState.OFFERED) ActivityNetCmd.ins.operate(this.activityId, `${step.id}`);
    else if (state === RiseGiftState.LOCKED) App.tips.toast('暂未解锁');
    else App.tips.toast(state === RiseGiftState.GONE ? '等待刷新' : '已售完');
  }

  buyStepGift(step: RiseStep): void {
    if (!this.checkRunning()) return;
    const state = this.getChargeGiftState(step);
    if (state !== RiseGiftState.OFFERED) App.tips.toast(state === RiseGiftState.LOCKED ? '暂未解锁' : '已售完');
    else if (step.costItems?.isEnough(true)) ActivityNetCmd.ins.buyGoods(this.activityId, `${step.id}`, 1);
  }

  override upDateRed(): boolean {
    return this.setRed(this.isOpen() && this.steps.some((step) => this.hasSomethingAt(step)));
  }

  override updateZoreActivityInfo(content: RiseContent | null): void {
    if (content) this.updateActivityInfo(content);
  }

  override updateAcitivityDraw(reply: RiseStepClaim | null): void {
    this.takeOver(reply?.additional, reply?.rewardResults);
  }

  override updateActivityOperate(reply: RiseGiftReply | null): void {
    this.takeOver(reply?.addition, reply?.rewards);
  }

  override updateActivityBuyGoods(reply: RiseGiftReply | null): void {
    this.takeOver(reply?.addition, reply?.rewards);
  }

  override updateActivityBuyChargeGood({ rewardResult }: ActivityCharge): void {
    RewardListScene.openTips(rewardResult);
  }

  private takeOver(content: RiseContent | undefined, rewards: RewardRecord[] | undefined): void {
    if (!content) return;
    this.updateActivityInfo(content);
    RewardListScene.openTips(rewards);
  }
}
