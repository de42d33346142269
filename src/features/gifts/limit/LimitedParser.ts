import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { counted } from '#framework/tally';
import type { TableRow } from '#tables/core/TableRow';
import type { LimitPackageConfigLO } from '#tables/gifts/LimitPackageConfigLO';
import { ChargeGoodsLO } from '#tables/shop/ChargeGoodsLO';
import type { GiftBought, GiftCharge, LimitedContent, Purchase } from '../records';
import { showBought } from '../showBought';

export type LimitedGift = TableRow<typeof LimitPackageConfigLO>;

/** In place of a number of purchases. */
export const NO_LIMIT = -1;

const priceOf = ({ chargeId }: LimitedGift) => ChargeGoodsLO.get(chargeId)?.price ?? 0;

/** Gifts with a limit for the day and one for the whole activity: free, for items or for money. */
export abstract class LimitedParser<
  Content extends LimitedContent = LimitedContent,
  Gift extends LimitedGift = LimitedGift,
> extends BaseActivityParser<Content> {
  private isFaultTold = false;

  /** In table order. */
  abstract newServiceGiftLos(): readonly Gift[];

  abstract newServiceGiftLo(giftId: Id): Gift | undefined;

  /** The cheapest first, those without purchases left last; of one price in table order. */
  newServiceGiftLosSort(): Gift[] {
    return this.sorted(this.newServiceGiftLos());
  }

  totalBuyTimes(giftId: Id): number {
    return this.content.buyRecords?.[giftId] ?? 0;
  }

  dailyBuyTimes(giftId: Id): number {
    return this.content.dailyBuyTimes?.[giftId] ?? 0;
  }

  /** The limit that is shown: the day's, if there is one. */
  dailyTotalTimes(giftId: Id): number {
    const gift = this.newServiceGiftLo(giftId);
    return [gift?.dailyLimit, gift?.totalLimit].find((limit = 0) => limit > 0) ?? NO_LIMIT;
  }

  /** What the narrower limit leaves. */
  dailyResidueTimes(giftId: Id): number {
    const { dailyLimit = 0, totalLimit = 0 } = this.newServiceGiftLo(giftId) ?? {};
    if (dailyLimit <= 0 && totalLimit <= 0) return NO_LIMIT;
    const leftOf = (limit: number, bought: number) => (limit > 0 ? Math.max(0, limit - bought) : Infinity);
    return Math.min(leftOf(dailyLimit, this.dailyBuyTimes(giftId)), leftOf(totalLimit, this.totalBuyTimes(giftId)));
  }

  isInfinite(_giftId: Id): boolean {
    return false;
  }

  getState(giftId: Id): PurchaseState {
    const gift = this.newServiceGiftLo(giftId);
    if (!gift) return PurchaseState.SOLD_OUT;
    const way = gift.chargeId ? PurchaseState.CHARGE : gift.costItems ? PurchaseState.COST : PurchaseState.FREE;
    // Nothing is free without end: such a gift counts as sold out.
    if (way !== PurchaseState.FREE && this.isInfinite(giftId)) return way;
    const isReached = (limit: number, bought: number) => limit !== 0 && bought >= limit;
    const isSoldOut =
      isReached(gift.dailyLimit, this.dailyBuyTimes(giftId)) || isReached(gift.totalLimit, this.totalBuyTimes(giftId));
    return isSoldOut ? PurchaseState.SOLD_OUT : way;
  }

  /** The free gift. A row with both a price and costs ends the search. */
  newServiceGiftFreeData(): Gift | undefined {
    const gifts = this.newServiceGiftLos();
    const faulty = gifts.findIndex(({ chargeId, costItems }) => chargeId && costItems);
    if (faulty >= 0 && !this.isFaultTold) {
      this.isFaultTold = true;
      App.tips.toast('LimitGiftConfig表配置错误');
    }
    return gifts.slice(0, faulty >= 0 ? faulty : undefined).find(({ chargeId, costItems }) => !chargeId && !costItems);
  }

  checkFreeRewardReceive(): boolean {
    const free = this.newServiceGiftFreeData();
    return !!free && this.dailyResidueTimes(free.id) !== 0;
  }

  override upDateRed(): boolean {
    return this.setRed(this.isOpen() && this.checkFreeRewardReceive());
  }

  override updateActivityBuyGoods({ rewards }: GiftBought, [giftId, count]: Purchase): void {
    this.count(giftId, count);
    showBought(rewards);
  }

  override updateActivityBuyChargeGood({ businessConfigIds, rewardResult }: GiftCharge): void {
    this.count(businessConfigIds, 1);
    showBought(rewardResult);
  }

  override zeroUpdate(): void {
    this.content.dailyBuyTimes = {};
    this.upDateRed();
  }

  protected sorted(gifts: readonly Gift[]): Gift[] {
    const isOut = ({ id }: LimitedGift) => Number(this.dailyResidueTimes(id) === 0);
    return [...gifts].sort((a, b) => isOut(a) - isOut(b) || priceOf(a) - priceOf(b));
  }

  private count(giftId: Id, times: number): void {
    const { content } = this;
    content.dailyBuyTimes = counted(content.dailyBuyTimes, giftId, times);
    content.buyRecords = counted(content.buyRecords, giftId, times);
    this.upDateRed();
  }
}
