import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { CostSO } from '#model/reward/CostSO';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import type { TableRow } from '#tables/core/TableRow';
import { LotteryNewThemeAchievementConfigLO } from '#tables/lottery/LotteryNewThemeAchievementConfigLO';
import { LotteryNewThemeConfigLO } from '#tables/lottery/LotteryNewThemeConfigLO';
import { LotteryNewThemeRewardConfigLO } from '#tables/lottery/LotteryNewThemeRewardConfigLO';
import type { ThemeContent, ThemeInfo, ThemeRecord } from './records';

export type ThemePoolRow = TableRow<typeof LotteryNewThemeRewardConfigLO>;
export type ThemeAchievement = TableRow<typeof LotteryNewThemeAchievementConfigLO>;

interface DrawnAchievements {
  rewardResults?: RewardRecord[];
  additional?: ThemeInfo;
}

const RECORD_LIMIT = 50;
/** The draws that are left until a grand prize that nobody has chosen. */
const NEVER = 999_999;

/** A themed lottery: the chosen grand prize, what pays the next draw, and the rewards for drawing often. */
export class LotteryNewThemeParser extends BaseActivityParser<ThemeContent> {
  get acLO(): TableRow<typeof LotteryNewThemeConfigLO> | undefined {
    return LotteryNewThemeConfigLO.get(this.activityId);
  }

  get contentInfo(): ThemeInfo | undefined {
    return this.content.info;
  }

  /** 0 while none is chosen. */
  get selectGrandId(): number {
    return this.contentInfo?.grandId ?? 0;
  }

  get grandLO(): ThemePoolRow | undefined {
    return LotteryNewThemeRewardConfigLO.get(this.selectGrandId);
  }

  get accumTimes(): number {
    return this.contentInfo?.lotteryTimes ?? 0;
  }

  /** The draws of the larger button. */
  get typeLottery(): number {
    return this.acLO?.multiTimes ?? 0;
  }

  get grandRewardLOs(): ThemePoolRow[] {
    return this.poolLOs.filter(({ isGrand }) => isGrand);
  }

  /** What can be drawn: the chosen grand prize, then the table from its end. */
  get oddRewardLOs(): ThemePoolRow[] {
    const { grandLO } = this;
    return [...this.poolLOs.filter(({ isGrand }) => !isGrand), ...(grandLO ? [grandLO] : [])].reverse();
  }

  get achLOs(): readonly ThemeAchievement[] {
    if (!this.selectGrandId) return [];
    return LotteryNewThemeAchievementConfigLO.getMulti(
      ['activityId', 'grandId'],
      [this.activityId, this.selectGrandId],
    );
  }

  isSelectGrand(): boolean {
    return !!this.contentInfo?.select;
  }

  hasConfigFree(): boolean {
    return (this.acLO?.freeTimes ?? 0) > 0;
  }

  isCanLotteryByFree(): boolean {
    const { contentInfo: info } = this;
    return !!info && info.dailyFreeTimes < (this.acLO?.freeTimes ?? 0);
  }

  /** Despite its name a number: the draws that gold may still pay today. */
  isRemainTimes(): number {
    return Math.max(0, (this.acLO?.goldLotteryTimes ?? 0) - (this.contentInfo?.dailyGoldLotteryTimes ?? 0));
  }

  isCanLotteryByGold(times: number): boolean {
    return this.isRemainTimes() >= times && !!this.acLO?.goldCostList?.item1st?.isEnough(false, times);
  }

  /** Several draws at once never take the free one. */
  isFree(times: number): boolean {
    return times === 1 && this.isCanLotteryByFree();
  }

  /** Of each of so many draws: gold while it can pay them all, else the item, also when that is short. */
  priceOf(times: number): CostSO | undefined {
    return (this.isCanLotteryByGold(times) ? this.acLO?.goldCostList : this.acLO?.costItemList)?.item1st;
  }

  getGrandRemainTimes(): number {
    const { grandLO } = this;
    return grandLO ? Math.max(1, grandLO.most - (this.contentInfo?.times ?? 0)) : NEVER;
  }

  isAchReward({ lotteryTimes }: ThemeAchievement): boolean {
    return this.accumTimes >= lotteryTimes;
  }

  /** The achievement that was taken for this number of draws; it may be that of an earlier grand prize. */
  getServerAchRecord({ lotteryTimes }: ThemeAchievement): number | undefined {
    return this.contentInfo?.drawIds?.[lotteryTimes];
  }

  isDrawAchReward(row: ThemeAchievement): boolean {
    return this.getServerAchRecord(row) !== undefined;
  }

  isCanDrawAchReward(row: ThemeAchievement): boolean {
    return this.isAchReward(row) && !this.isDrawAchReward(row);
  }

  selectGrandHandler(grandId: number): void {
    if (this.contentInfo) Object.assign(this.contentInfo, { grandId, select: !!grandId });
    this.upDateRed();
  }

  lotteryHandler(info: ThemeInfo | undefined): void {
    if (info) this.content.info = info;
    this.upDateRed();
  }

  override upDateRed(): boolean {
    const waits = this.isCanLotteryByFree() || this.achLOs.some((row) => this.isCanDrawAchReward(row));
    return this.setRed(waits && ConditionMgr.checkConditionByUiId(this.clientType));
  }

  override updateAcitivityDraw({ rewardResults, additional }: DrawnAchievements): void {
    RewardListScene.openTips(rewardResults);
    this.lotteryHandler(additional);
  }

  /** The server sends the oldest first. */
  override updateActivityGlobalInfoChange(records: readonly ThemeRecord[] | null): void {
    const all = [...[...(records ?? [])].reverse(), ...(this.content.records ?? [])];
    this.content.records = all.slice(0, this.acLO?.recordLimit ?? RECORD_LIMIT);
  }

  override zeroUpdate(): void {
    if (this.contentInfo) Object.assign(this.contentInfo, { dailyFreeTimes: 0, dailyGoldLotteryTimes: 0 });
    this.upDateRed();
  }

  private get poolLOs(): readonly ThemePoolRow[] {
    return this.acLO ? LotteryNewThemeRewardConfigLO.getMulti(['poolId'], [this.acLO.poolId]) : [];
  }
}
