import type { BaseRewardParser } from '#model/reward/BaseRewardParser';

/** Where no price and no limit sets an end. */
export const MOST_AT_ONCE = 999;

/** How many times the player can pay this price. */
export function affordableCount(price: BaseRewardParser | null | undefined): number {
  return price && price.amount > 0 ? Math.floor(price.getTotalNum() / price.amount) : MOST_AT_ONCE;
}
