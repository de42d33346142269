import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import type { ActivityRecord } from '#features/activity/records';
import type { GiftBought, GiftCharge, Purchase } from '#features/gifts/records';
import { MartialArtsHandBookMgr } from '#features/martialArts/handbook/MartialArtsHandBookMgr';
import type { Id } from '#framework/requests/Commands';
import { type Counts, counted, hasId, withIds } from '#framework/tally';
import { ClaimState, claimStateOf } from '#model/claim/ClaimState';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import type { TableRow } from '#tables/core/TableRow';
import { FundGiftBaseConfigLO } from '#tables/lottery/FundGiftBaseConfigLO';
import { FundGiftConfigLO } from '#tables/lottery/FundGiftConfigLO';

export type StarGift = TableRow<typeof FundGiftConfigLO>;

export interface FundGiftContent {
  /** The kind of martial art that is locked. */
  baseId?: number;
  /** The rows whose free reward was taken. */
  fundFrees?: Id[];
  fundCharges?: Counts;
}

const NO_LIMIT = -1;

/** Gifts for each star that the player has reached with one martial art. Once it is locked, the choice is final. */
export class FundGiftParser extends BaseActivityParser<FundGiftContent> {
  override readonly isOneAtATime = true;
  /** Chosen, but not locked yet. It outlasts a reconnection. */
  private _selectBaseId = 0;

  override init(record: ActivityRecord<FundGiftContent>): void {
    super.init(record);
    if (this.baseIds.length === 1) this.lock();
  }

  /** The kinds to choose from. */
  get baseIds(): number[] {
    return FundGiftBaseConfigLO.getMulti(['activityId'], [this.activityId]).map(({ baseId }) => baseId);
  }

  setBaseId(baseId: number): void {
    this._selectBaseId = baseId;
  }

  isSuo(): boolean {
    return this.lockedRows.length > 0;
  }

  showBaseId(): number {
    return this.content.baseId || this._selectBaseId || (this.baseIds[0] ?? 0);
  }

  /** Asks the server to make the shown choice final. */
  lock(): void {
    if (!this.isSuo()) ActivityNetCmd.ins.operate(this.activityId, `${this.showBaseId()}`);
  }

  rewLos(baseId: number): readonly StarGift[] {
    return FundGiftConfigLO.getMulti(['activityId', 'baseId'], [this.activityId, baseId]);
  }

  /** The highest star that the player has ever had of it; 0 for a kind never owned. */
  maxStar(baseId: number): number {
    return MartialArtsHandBookMgr.ins.historyStar(baseId);
  }

  /** The row to scroll to: the first with something to take, else with something to buy. */
  listIndex(): number {
    const firstOpen = (isFree: boolean) =>
      this.lockedRows.findIndex((row) => this.checkFundRewState(row, isFree) === ClaimState.CLAIMABLE);
    return [firstOpen(true), firstOpen(false)].find((index) => index >= 0) ?? 0;
  }

  fundChargesResidueTime({ id, limitTimes }: StarGift): number {
    return limitTimes < 0 ? NO_LIMIT : Math.max(0, limitTimes - (this.content.fundCharges?.[id] ?? 0));
  }

  /** The state of a row's free or paid part, whether or not a martial art is locked. */
  checkFundRewState(row: StarGift, isFree: boolean): ClaimState {
    const isGone = isFree ? hasId(this.content.fundFrees, row.id) : this.fundChargesResidueTime(row) === 0;
    return claimStateOf(row.star <= this.maxStar(row.baseId), isGone);
  }

  override upDateRed(): boolean {
    return this.setRed(this.dueRows.length > 0);
  }

  override updateActivityOperate(_content: unknown, baseId: Id | null): void {
    this.content.baseId = Number(baseId);
    this.upDateRed();
  }

  override updateAcitivityDraw(drawn: { rewardResults: RewardRecord[] } | null): void {
    if (!drawn) return;
    RewardModel.ins.writeIn(drawn.rewardResults, RewardWriteMode.TIPS);
    this.content.fundFrees = withIds(this.content.fundFrees, ...this.dueRows.map(({ id }) => id));
    this.upDateRed();
  }

  override updateActivityBuyGoods({ rewards }: GiftBought, [rowId]: Purchase): void {
    this.countPurchase(rowId, rewards);
  }

  override updateActivityBuyChargeGood({ businessConfigIds, rewardResult }: GiftCharge): void {
    this.countPurchase(businessConfigIds, rewardResult);
  }

  private get lockedRows(): readonly StarGift[] {
    return this.rewLos(this.content.baseId ?? 0);
  }

  private get dueRows(): StarGift[] {
    return this.lockedRows.filter((row) => this.checkFundRewState(row, true) === ClaimState.CLAIMABLE);
  }

  private countPurchase(rowId: Id, rewards: RewardRecord[] | undefined): void {
    this.content.fundCharges = counted(this.content.fundCharges, rowId, 1);
    RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
  }
}
