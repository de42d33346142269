import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { shuffled } from '#framework/core/numbers';
import type { Id } from '#framework/requests/Commands';
import { RequestLock } from '#framework/requests/RequestLock';
import type { CostSO } from '#model/reward/CostSO';
import type { RewardSOs } from '#model/reward/RewardSOs';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import type { TableRow } from '#tables/core/TableRow';
import { LotterySelectConfigLO } from '#tables/lottery/LotterySelectConfigLO';
import { LotterySelectRewardConfigLO } from '#tables/lottery/LotterySelectRewardConfigLO';
import { CARD_COUNT, type FlipContent, type Flipped } from './records';

type Tier = TableRow<typeof LotterySelectConfigLO>;
export type CardRow = TableRow<typeof LotterySelectRewardConfigLO>;

const CARDS = Array.from({ length: CARD_COUNT }, (_, index) => index);

const poolOf = (poolId: string | undefined): readonly CardRow[] =>
  poolId ? LotterySelectRewardConfigLO.getMulti(['poolId'], [poolId]) : [];

/** A board of cards, face down, under one of which lies the chosen grand prize. Finding it opens the next tier. */
export class LotterySelectParser extends BaseActivityParser<FlipContent> {
  override readonly isOneAtATime = true;
  /** Shut while cards are being turned, from the tap until what was won is shown. */
  readonly flipLock = new RequestLock();

  /** A row for each tier. */
  getAllTurnRewards(): readonly Tier[] {
    return LotterySelectConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  get allTier(): number {
    return this.getAllTurnRewards().length;
  }

  get curTier(): number {
    return Math.min(this.content.curTier ?? 0, this.allTier);
  }

  get nextTier(): number {
    return Math.min(this.curTier + 1, this.allTier);
  }

  get isTopTier(): boolean {
    return this.curTier >= this.allTier;
  }

  /** The price of one card. */
  get activityCost(): CostSO | undefined {
    return this.tierLo(this.curTier)?.costItemList?.item1st;
  }

  get flipMap(): Readonly<Record<Id, number>> {
    return this.content.flipMap ?? {};
  }

  /** 0 while none is chosen. */
  get selectGrandId(): number {
    return this.content.selectGrandId ?? 0;
  }

  get isGetGrand(): boolean {
    return Object.values(this.flipMap).includes(this.selectGrandId);
  }

  isEnough(): boolean {
    return !!this.activityCost?.isEnough();
  }

  isCanSelect(index: number): boolean {
    return this.flipMap[index] === undefined;
  }

  getOneReward(rowId: number | undefined): RewardSOs | undefined {
    return LotterySelectRewardConfigLO.get(rowId ?? 0)?.rewards;
  }

  /** The grand prizes of a tier. */
  getTurnRewards(tier: number): readonly CardRow[] {
    return poolOf(this.tierLo(tier)?.grandPoolId);
  }

  /** The grand prizes of this tier, or what lies under the other cards, which depends on the chosen grand prize. */
  getLOs(isGrand: boolean): readonly CardRow[] {
    if (isGrand) return this.getTurnRewards(this.curTier);
    return poolOf(LotterySelectRewardConfigLO.get(this.selectGrandId)?.commonPoolId);
  }

  /** The cards that are face down. */
  getDarkItems(): number[] {
    return CARDS.filter((index) => this.isCanSelect(index));
  }

  /** The cards that are face down, shuffled. */
  getLightItems(): number[] {
    return shuffled(this.getDarkItems());
  }

  override upDateRed(): boolean {
    return this.setRed(this.isEnough() && !(this.isTopTier && this.getDarkItems().length === 0));
  }

  override updateItemChange(): void {
    this.upDateRed();
  }

  override updateActivityOperate(_content: unknown, grandId: Id | null): void {
    this.content.selectGrandId = Number(grandId);
    this.upDateRed();
  }

  override updateActivityLottery({ lotteryId = 0, content, rewards }: Flipped): void {
    this.content.flipMap = { ...this.flipMap, [lotteryId]: content.drawId };
    this.upDateRed();
    // The flipping had given up on this reply, but the card was paid for all the same.
    if (!this.flipLock.isLocked) RewardListScene.openTips(rewards);
  }

  /** The player has entered the next tier. */
  override updateActivityBuyGoods(): void {
    Object.assign(this.content, { curTier: this.nextTier, flipMap: {}, selectGrandId: 0, logs: [] });
    this.upDateRed();
  }

  /** What is pushed for a card flip is no content but an entry of its log. */
  override updateActivityInfo(entry: unknown): void {
    this.content.logs = [...(this.content.logs ?? []), entry];
  }

  private tierLo(tier: number): Tier | undefined {
    return LotterySelectConfigLO.getMultiOne(['activityId', 'tier'], [this.activityId, tier]);
  }
}
