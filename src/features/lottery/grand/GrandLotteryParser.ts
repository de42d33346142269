import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import type { CostSO } from '#model/reward/CostSO';
import type { CostSOs } from '#model/reward/CostSOs';
import type { RewardSOs } from '#model/reward/RewardSOs';
import type { GrandContent, GrandInfo } from './records';

export interface GrandConfig {
  freeTimes: number;
  goldLotteryTimes: number;
  goldCostList?: CostSOs | undefined;
  costItemList?: CostSOs | undefined;
  multiTimes: number;
  recordLimit: number;
  boostId: string;
}

export interface GrandPoolRow {
  id: number;
  isGrand: boolean;
  most: number;
  pro: number;
  rewards?: RewardSOs | undefined;
}

export interface GrandAchievement {
  id: number;
  lotteryTimes: number;
  rewards?: RewardSOs | undefined;
}

const RECORD_LIMIT = 50;
/** The draws that are left until a grand prize that nobody has chosen. */
const NEVER = 999_999;

/** A lottery whose player chooses the grand prize: what pays the next draw, and the rewards for drawing often. */
export abstract class GrandLotteryParser<Info extends GrandInfo = GrandInfo, Win = unknown> extends BaseActivityParser<
  GrandContent<Info, Win>
> {
  abstract get acLO(): GrandConfig | undefined;

  abstract get achLOs(): readonly GrandAchievement[];

  protected abstract get poolLOs(): readonly GrandPoolRow[];

  abstract isDrawAchReward(row: GrandAchievement): boolean;

  get contentInfo(): Info | undefined {
    return this.content.info;
  }

  /** 0 while none is chosen. */
  get selectGrandId(): number {
    return Number(this.contentInfo?.grandId ?? 0);
  }

  get grandLO(): GrandPoolRow | undefined {
    return this.poolLOs.find(({ id }) => id === this.selectGrandId);
  }

  get accumTimes(): number {
    return this.contentInfo?.lotteryTimes ?? 0;
  }

  /** How many draws the larger button makes. */
  get typeLottery(): number {
    return this.acLO?.multiTimes ?? 0;
  }

  get grandRewardLOs(): GrandPoolRow[] {
    return this.poolLOs.filter(({ isGrand }) => isGrand);
  }

  /** What can be drawn: the chosen grand prize, then the table from its end. */
  get oddRewardLOs(): GrandPoolRow[] {
    const { grandLO } = this;
    return [...this.poolLOs.filter(({ isGrand }) => !isGrand), ...(grandLO ? [grandLO] : [])].reverse();
  }

  /** The reward that is shown for this number of draws. */
  shownAchievement(row: GrandAchievement): GrandAchievement {
    return row;
  }

  isSelectGrand(): boolean {
    return !!this.contentInfo?.select;
  }

  hasConfigFree(): boolean {
    return (this.acLO?.freeTimes ?? 0) > 0;
  }

  isCanLotteryByFree(): boolean {
    return (this.contentInfo?.dailyFreeTimes ?? 0) < (this.acLO?.freeTimes ?? 0);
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

  /** The price of one of `times` draws: gold while it can pay them all, else the item, also when that is short. */
  priceOf(times: number): CostSO | undefined {
    return (this.isCanLotteryByGold(times) ? this.acLO?.goldCostList : this.acLO?.costItemList)?.item1st;
  }

  getGrandRemainTimes(): number {
    const { grandLO } = this;
    return grandLO ? Math.max(1, grandLO.most - (this.contentInfo?.times ?? 0)) : NEVER;
  }

  isAchReward({ lotteryTimes }: GrandAchievement): boolean {
    return this.accumTimes >= lotteryTimes;
  }

  isCanDrawAchReward(row: GrandAchievement): boolean {
    return this.isAchReward(row) && !this.isDrawAchReward(row);
  }

  selectGrandHandler(grandId: number): void {
    this.content.info = { ...this.contentInfo, grandId, select: !!grandId } as Info;
    this.upDateRed();
  }

  lotteryHandler(info: Info | undefined): void {
    if (info) this.content.info = info;
    this.upDateRed();
  }

  override upDateRed(): boolean {
    const waits = this.isCanLotteryByFree() || this.achLOs.some((row) => this.isCanDrawAchReward(row));
    return this.setRed(waits);
  }

  /** The server sends the oldest first. */
  override updateActivityGlobalInfoChange(records: readonly Win[] | null): void {
    const all = [...[...(records ?? [])].reverse(), ...(this.content.records ?? [])];
    this.content.records = all.slice(0, this.acLO?.recordLimit ?? RECORD_LIMIT);
  }

  override zeroUpdate(): void {
    if (this.contentInfo) Object.assign(this.contentInfo, { dailyFreeTimes: 0, dailyGoldLotteryTimes: 0 });
    this.upDateRed();
  }
}
