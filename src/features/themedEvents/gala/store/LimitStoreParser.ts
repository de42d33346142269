import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { type LimitedGift, LimitedParser, NO_LIMIT } from '#features/gifts/limit/LimitedParser';
import type { GiftBought, Purchase } from '#features/gifts/records';
import type { Id } from '#framework/requests/Commands';
import { LimitStoreBaseConfigLO } from '#tables/gala/LimitStoreBaseConfigLO';
import type { StoreContent } from './records';
import { goodsOfStore, isStoreOpen, type Store, spentOf, storeGoods, withSpent } from './storeGoods';

/** Stores in a row: what is spent in the first ones opens the next. */
export class LimitStoreParser extends LimitedParser<StoreContent> {
  get stores(): readonly Store[] {
    return LimitStoreBaseConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  isUnlocked(store: Store): boolean {
    return isStoreOpen(this.content.cost, store);
  }

  /** The store after the last one that is open. */
  get nextStore(): Store | undefined {
    const { stores } = this;
    const lastOpen = stores.map((store) => this.isUnlocked(store)).lastIndexOf(true);
    return stores[Math.max(0, lastOpen) + 1];
  }

  /** Of what opens a store. */
  spentFor({ cost }: Store): number {
    return spentOf(this.content.cost, cost);
  }

  hasFree(store: Store): boolean {
    return this.isUnlocked(store) && goodsOfStore(store).some(({ id }) => this.getState(id) === PurchaseState.FREE);
  }

  override newServiceGiftLos(): readonly LimitedGift[] {
    return this.stores.flatMap(goodsOfStore);
  }

  override newServiceGiftLo(giftId: Id): LimitedGift | undefined {
    return storeGoods(giftId);
  }

  /** Here one limit that is lifted lifts the other. */
  override dailyResidueTimes(giftId: Id): number {
    return this.isInfinite(giftId) ? NO_LIMIT : super.dailyResidueTimes(giftId);
  }

  override isInfinite(giftId: Id): boolean {
    const goods = storeGoods(giftId);
    return goods?.dailyLimit === NO_LIMIT || goods?.totalLimit === NO_LIMIT;
  }

  override checkFreeRewardReceive(): boolean {
    return this.stores.some((store) => this.hasFree(store));
  }

  override updateActivityBuyGoods(bought: GiftBought, purchase: Purchase): void {
    const [goodsId, count] = purchase;
    const price = storeGoods(goodsId)?.costItems?.item1st;
    if (price) this.content.cost = withSpent(this.content.cost, price, price.amount * count);
    super.updateActivityBuyGoods(bought, purchase);
  }
}
