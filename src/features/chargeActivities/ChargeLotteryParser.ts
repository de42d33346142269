import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { HeldDraw } from '#features/activity/HeldDraw';
import { yuanOf } from '#features/payment/price';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { ClaimState, claimStateOf } from '#model/claim/ClaimState';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { ChargeLotteryConfigLO } from '#tables/chargeActivities/ChargeLotteryConfigLO';
import { ChargeLotteryRewardConfigLO } from '#tables/chargeActivities/ChargeLotteryRewardConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import { AccumulatingParser } from './AccumulatingParser';
import type { ChargeLotteryContent, ChargeLotteryResult, Drawn } from './records';

export type LotteryPrize = TableRow<typeof ChargeLotteryConfigLO>;
export type LotteryThreshold = TableRow<typeof ChargeLotteryRewardConfigLO>;

export interface ChargeLotteryDraw {
  prizeId: Id;
  rewards: RewardRecord[];
}

/** Every threshold of charges gives a reward to claim and a draw; every draw wins a prize that is still there. */
export class ChargeLotteryParser extends AccumulatingParser<ChargeLotteryContent> {
  readonly draw = new HeldDraw<ChargeLotteryDraw>();

  get thresholds(): readonly LotteryThreshold[] {
    return ChargeLotteryRewardConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  get times(): number {
    return this.content.times ?? 0;
  }

  get lotterySet(): readonly Id[] {
    return this.content.lotterySet ?? [];
  }

  /** What was won last: the needle rests on it when nothing is left. */
  get lastPrize(): LotteryPrize | undefined {
    return ChargeLotteryConfigLO.get(this.lotterySet.at(-1) ?? 0);
  }

  hasLotteryTimes(): boolean {
    return this.times >= 1;
  }

  /** Whether the threshold has given its draw. */
  isLottery({ id }: LotteryThreshold): boolean {
    return hasId(this.content.timeDraws, id);
  }

  /** Claimed once it is won. */
  lotteryState({ id }: LotteryPrize): ClaimState {
    return claimStateOf(true, hasId(this.lotterySet, id));
  }

  accDarwState({ id, needMoney }: LotteryThreshold): ClaimState {
    return claimStateOf(this.accumulateNum >= needMoney, this.checkDraw(id));
  }

  /** The prizes, the grand ones first. */
  getShowRewardLos(): LotteryPrize[] {
    const prizes = ChargeLotteryConfigLO.getMulti(['activityId'], [this.activityId]);
    return [...prizes].sort((a, b) => Number(b.grand) - Number(a.grand));
  }

  /** The first threshold that is not claimed. */
  getCurAccRewardLo(): LotteryThreshold | undefined {
    return this.thresholds.find(({ id }) => !this.checkDraw(id));
  }

  isDrawedAllReward(): boolean {
    return this.lotterySet.length === this.getShowRewardLos().length;
  }

  /** Whole yuan to the next threshold; -1 when all are reached. */
  getNextNeedMoney(): number {
    const next = this.thresholds.find(({ needMoney }) => needMoney > this.accumulateNum);
    return next ? Math.ceil(yuanOf(next.needMoney - this.accumulateNum)) : -1;
  }

  /** Draws, or says why not. */
  lottery(): void {
    if (this.draw.isPlaying || !this.isOpen()) return;
    if (this.hasLotteryTimes()) ActivityNetCmd.ins.operate(this.activityId, null);
    else App.tips.toast('没有抽奖次数');
  }

  /** Claims the reward of the first threshold that still has one. */
  drawThreshold(): void {
    const threshold = this.getCurAccRewardLo();
    if (!threshold || !this.isOpen()) return;
    const { id } = threshold;
    if (this.accDarwState(threshold) === ClaimState.CLAIMABLE) {
      ActivityNetCmd.ins.drawItemReward(this.activityId, id, id);
    } else {
      App.tips.toast('没有达到领取条件');
    }
  }

  override upDateRed(): boolean {
    const waits = (threshold: LotteryThreshold) => this.accDarwState(threshold) === ClaimState.CLAIMABLE;
    return this.setRed(this.isOpen() && (this.hasLotteryTimes() || this.thresholds.some(waits)));
  }

  override updateAcitivityDraw(drawn: Drawn | null, [thresholdId]: [Id]): void {
    if (!drawn) return;
    RewardListScene.openTips(drawn.rewardResults);
    this.markDrawn(thresholdId);
  }

  override updateActivityOperate({ rewardResults, additional }: ChargeLotteryResult): void {
    this.content.lotterySet = withIds(this.lotterySet, additional);
    this.content.times = this.times - 1;
    this.upDateRed();
    this.draw.receive({ prizeId: additional, rewards: rewardResults ?? [] });
  }

  protected override onCharged(): void {
    const reached = this.thresholds.filter((each) => this.accumulateNum >= each.needMoney && !this.isLottery(each));
    this.content.timeDraws = withIds(this.content.timeDraws, ...reached.map(({ id }) => id));
    this.content.times = this.times + reached.length;
  }
}
