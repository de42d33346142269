import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { type LimitedGift, LimitedParser, NO_LIMIT } from '#features/gifts/limit/LimitedParser';
import type { GiftBought, Purchase } from '#features/gifts/records';
import type { Id } from '#framework/requests/Commands';
import { LimitStoreBaseConfigLO } from '#tables/gala/LimitStoreBaseConfigLO';
import type { StoreContent } from './records';
import { getLimitStoreBuyLo, getStoreBuyLos, isStoreOpen, type Store, spentOf, withSpent } from './storeGoods';

/** Stores in a row: what is spent in the first ones opens the next. */
export class LimitStoreParser extends LimitedParser<StoreContent> {
  get storeBaseConfigLos(): readonly Store[] {
    return LimitStoreBaseConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  isUnlockStore(store: Store): boolean {
    return isStoreOpen(this.content.cost, store);
  }

  /** The store after the last one that is open. */
  get nextStore(): Store | undefined {
    const stores = this.storeBaseConfigLos;
    const lastOpen = stores.map((store) => this.isUnlockStore(store)).lastIndexOf(true);
    return stores[Math.max(0, lastOpen) + 1];
  }

  /** How much was spent of what opens the store. */
  usedCostNum({ cost }: Store): number {
    return spentOf(this.content.cost, cost);
  }

  hasFree(store: Store): boolean {
    return (
      this.isUnlockStore(store) && getStoreBuyLos(store).some(({ id }) => this.getState(id) === PurchaseState.FREE)
    );
  }

  override newServiceGiftLos(): readonly LimitedGift[] {
    return this.storeBaseConfigLos.flatMap(getStoreBuyLos);
  }

  override newServiceGiftLo(giftId: Id): LimitedGift | undefined {
    return getLimitStoreBuyLo(giftId);
  }

  /** Goods of a store that have no limit by the day, or none in all, have no limit whatever. */
  override dailyResidueTimes(giftId: Id): number {
    return this.isInfinite(giftId) ? NO_LIMIT : super.dailyResidueTimes(giftId);
  }

  override isInfinite(giftId: Id): boolean {
    const goods = getLimitStoreBuyLo(giftId);
    return goods?.dailyLimit === NO_LIMIT || goods?.totalLimit === NO_LIMIT;
  }

  override checkFreeRewardReceive(): boolean {
    return this.storeBaseConfigLos.some((store) => this.hasFree(store));
  }

  override updateActivityBuyGoods(bought: GiftBought, purchase: Purchase): void {
    const [goodsId, count] = purchase;
    const price = getLimitStoreBuyLo(goodsId)?.costItems?.item1st;
    if (price) this.content.cost = withSpent(this.content.cost, price, price.amount * count);
    super.updateActivityBuyGoods(bought, purchase);
  }
}
