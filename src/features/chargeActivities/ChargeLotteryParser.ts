import type { ActivityRecord } from '#features/activity/records';
import { yuanOf } from '#features/payment/price';
import type { Id } from '#framework/Commands';
import { hasId, withIds } from '#framework/tally';
import { ClaimState, claimStateOf } from '#model/claim/ClaimState';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardSO } from '#model/reward/RewardSO';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { ChargeLotteryConfigLO } from '#tables/chargeActivities/ChargeLotteryConfigLO';
import { ChargeLotteryRewardConfigLO } from '#tables/chargeActivities/ChargeLotteryRewardConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import { AccumulatingParser } from './AccumulatingParser';
import type { ChargeLotteryContent, ChargeLotteryResult, Drawn } from './records';

export type LotteryPrize = TableRow<typeof ChargeLotteryConfigLO>;
export type LotteryThreshold = TableRow<typeof ChargeLotteryRewardConfigLO>;

/** Every threshold of charges gives a reward to claim and a draw; every draw wins a prize that is still there. */
export class ChargeLotteryParser extends AccumulatingParser<ChargeLotteryContent> {
  private lastWon: RewardSO | undefined;
  private temRewards: RewardRecord[] | undefined;

  override init(record: ActivityRecord<ChargeLotteryContent>): void {
    super.init(record);
    const lastPrize = this.lotterySet.at(-1);
    this.lastWon = lastPrize === undefined ? undefined : ChargeLotteryConfigLO.get(lastPrize)?.rewards?.item1st;
  }

  get thresholds(): readonly LotteryThreshold[] {
    return ChargeLotteryRewardConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  get times(): number {
    return this.content.times ?? 0;
  }

  get lotterySet(): readonly Id[] {
    return this.content.lotterySet ?? [];
  }

  /** What was won last: the wheel rests on it. */
  get lotteryReward(): BaseRewardParser | undefined {
    return this.lastWon?.parser;
  }

  hasLotteryTimes(): boolean {
    return this.times >= 1;
  }

  /** The threshold has given its draw. */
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

  /** The grand prizes first. */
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

  /** The rewards of the last draw, which its wheel shows when it has stopped. */
  getTemRewards(): readonly RewardRecord[] | undefined {
    return this.temRewards;
  }

  resetTempRewards(): void {
    this.temRewards = undefined;
  }

  override upDateRed(): boolean {
    const waits = (threshold: LotteryThreshold) => this.accDarwState(threshold) === ClaimState.CLAIMABLE;
    return this.setRed(this.hasLotteryTimes() || this.thresholds.some(waits));
  }

  override updateAcitivityDraw(drawn: Drawn | null, [thresholdId]: [Id]): void {
    if (!drawn) return;
    RewardListScene.openTips(drawn.rewardResults);
    this.markDrawn(thresholdId);
  }

  override updateActivityOperate({ rewardResults, additional }: ChargeLotteryResult): void {
    this.temRewards = rewardResults;
    this.lastWon = RewardSO.CreateSO(rewardResults?.[0]);
    this.content.lotterySet = withIds(this.lotterySet, additional);
    this.content.times = this.times - 1;
    this.upDateRed();
  }

  protected override onCharged(): void {
    const reached = this.thresholds.filter((each) => this.accumulateNum >= each.needMoney && !this.isLottery(each));
    this.content.timeDraws = withIds(this.content.timeDraws, ...reached.map(({ id }) => id));
    this.content.times = this.times + reached.length;
  }
}
