import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { counted, withIds } from '#framework/tally';
import { DateUtil } from '#framework/time/DateUtil';
import { nextMidnight } from '#framework/time/midnights';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { SystemModule } from '#model/system/SystemModule';
import type { TableRow } from '#tables/core/TableRow';
import { CommonGiftConfigLO } from '#tables/gifts/CommonGiftConfigLO';
import { ChargeGoodsLO } from '#tables/shop/ChargeGoodsLO';
import type { CommonGiftContent, GiftBought, GiftCharge, GiftDrawn, Purchase } from '../records';
import { showBought } from '../showBought';

export type CommonGift = TableRow<typeof CommonGiftConfigLO>;

/** The server begins their periods, by pushing a content. */
const PERIOD_GIFTS: readonly string[] = [UiId.PERIOD_GIFT_WEEK, UiId.PERIOD_GIFT_MOON];

/** In fen; gifts that cost no money come before all others. */
export const priceOf = ({ chargeId }: CommonGift) => (chargeId ? (ChargeGoodsLO.get(chargeId)?.price ?? 0) : -100);
const saleTimeOf = ({ showHours }: CommonGift) => (SystemModule.ins.systemOpen ?? 0) + showHours * DateUtil.ONE_HOUSE;

/** Gifts with a limit for each period: free, for items, for money or for a video. `buyCommonGift` buys one. */
export class CommonGiftParser extends BaseActivityParser<CommonGiftContent> {
  /** In table order, also those that are not on sale yet. */
  get allGifts(): readonly CommonGift[] {
    return CommonGiftConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  /** The gifts on sale, the cheapest first. */
  giftLos(): CommonGift[] {
    return this.allGifts.filter((gift) => this.isCanStart(gift)).sort((a, b) => priceOf(a) - priceOf(b));
  }

  /** Like `giftLos`, the sold out last, with the purchases that are left. */
  get giftsData(): { id: number; count: number }[] {
    const entries = this.giftLos().map((gift) => ({ id: gift.id, count: this.remainCount(gift) }));
    return entries.sort((a, b) => Number(a.count <= 0) - Number(b.count <= 0));
  }

  /** The gifts on sale: those that have turned free first, then by their states. */
  get giftDataSort(): CommonGift[] {
    const rankOf = ({ id }: CommonGift) => (this.hasTurnedFree(id) ? 0 : this.purchaseState(id));
    return this.giftLos().sort((a, b) => rankOf(a) - rankOf(b));
  }

  get freeLo(): CommonGift | undefined {
    return this.giftLos().find(({ chargeId }) => !chargeId);
  }

  override get isShowTime(): boolean {
    return true;
  }

  get zeroTime(): number {
    return nextMidnight();
  }

  override getShowTime(): string {
    return DateUtil.chineseCountDown(this.zeroTime - TimerMgr.time);
  }

  giftLo(giftId: Id): CommonGift | undefined {
    return CommonGiftConfigLO.get(giftId);
  }

  isCanStart(gift: CommonGift): boolean {
    return TimerMgr.time >= saleTimeOf(gift);
  }

  /** When the next gift goes on sale; -1 when all are. */
  getRefreshTime(): number {
    const times = this.allGifts.filter((gift) => !this.isCanStart(gift)).map(saleTimeOf);
    return times.length > 0 ? Math.min(...times) : -1;
  }

  purchaseState(giftId: Id): PurchaseState {
    const gift = this.giftLo(giftId);
    if (!gift || this.remainCount(gift) <= 0) return PurchaseState.SOLD_OUT;
    if (gift.advertisement) return PurchaseState.ADVERTISEMENT;
    if (gift.chargeId) return PurchaseState.CHARGE;
    return gift.costs ? PurchaseState.COST : PurchaseState.FREE;
  }

  /** Purchases in this period. */
  buyedCountNum({ id }: CommonGift): number {
    return this.content.gifts?.[id] ?? 0;
  }

  /** Purchases in all periods together. */
  buyedCount({ id }: CommonGift): number {
    return this.content.giftsTimes?.[id] ?? 0;
  }

  remainCount(gift: CommonGift): number {
    return gift.buyLimit - this.buyedCountNum(gift);
  }

  /** The limit less the purchases of all periods. */
  lastCount(gift: CommonGift): number {
    return gift.buyLimit - this.buyedCount(gift);
  }

  residueNum(giftId: Id): number {
    const gift = this.giftLo(giftId);
    return gift ? Math.max(0, this.remainCount(gift)) : 0;
  }

  /** Purchases until it turns free; -1 when it never does. */
  purchaseToFreeNum(giftId: Id): number {
    const gift = this.giftLo(giftId);
    return gift?.buyToFreeTimes ? Math.max(0, gift.buyToFreeTimes - this.buyedCount(gift)) : -1;
  }

  override isCanBuyGift(giftId: Id, _times: number, showTips = false): boolean {
    const isLeft = this.residueNum(giftId) > 0;
    if (!isLeft && showTips) App.tips.toast('购买次数不足');
    return isLeft;
  }

  override isCanBuyChargeGood(giftId: Id, showTips = false): boolean {
    return this.isCanBuyGift(giftId, 1, showTips);
  }

  override upDateRed(): boolean {
    const isFree = ({ id }: CommonGift) => this.purchaseState(id) === PurchaseState.FREE || this.hasTurnedFree(id);
    return this.setRed(this.isOpen() && this.allGifts.some((gift) => this.isCanStart(gift) && isFree(gift)));
  }

  override updateActivityBuyGoods({ rewards }: GiftBought, [giftId, count]: Purchase): void {
    this.count(giftId, count);
    showBought(rewards);
  }

  override updateActivityBuyChargeGood({ businessConfigIds, rewardResult }: GiftCharge): void {
    this.content.periodProgress = (this.content.periodProgress ?? 0) + 1;
    this.count(businessConfigIds, 1);
    showBought(rewardResult);
  }

  override updateAcitivityDraw({ rewardResults }: GiftDrawn, [stageId]: [Id]): void {
    RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS);
    this.content.periodStages = withIds(this.content.periodStages, stageId);
    this.upDateRed();
  }

  override updateActivityInfo(content: CommonGiftContent): void {
    if (PERIOD_GIFTS.includes(this.clientType)) super.updateActivityInfo(content);
  }

  override zeroUpdate(): void {
    for (const { id, dailyReset } of this.allGifts) if (dailyReset) delete this.content.gifts?.[id];
    this.upDateRed();
  }

  private hasTurnedFree(giftId: Id): boolean {
    return this.purchaseToFreeNum(giftId) === 0 && this.residueNum(giftId) > 0;
  }

  private count(giftId: Id, times: number): void {
    const { content } = this;
    content.gifts = counted(content.gifts, giftId, times);
    content.giftsTimes = counted(content.giftsTimes, giftId, times);
    this.upDateRed();
  }
}
