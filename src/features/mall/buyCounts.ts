import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import type { Goods } from './records';

/** The most to buy at once, where neither the price nor a limit sets an end. */
export const MOST_AT_ONCE = 999;

/** How many times the player can pay this price. */
export function affordableCount(price: BaseRewardParser | null | undefined): number {
  return price && price.amount > 0 ? Math.floor(price.getTotalNum() / price.amount) : MOST_AT_ONCE;
}

/** How often the goods must be bought for this many of its thing; once at least. */
export function purchasesToCover(goods: Goods, lack: number): number {
  return Math.max(1, Math.ceil(lack / (goods.rewards?.item1st?.amount || 1)));
}
