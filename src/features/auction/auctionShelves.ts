import type { AuctionGoodsVo } from './AuctionGoodsVo';

export const ALL_GOODS = 'all';
const WATCHED_GOODS = 'ATTENTION';

/** All, the watched ones, then the reward types in the order in which they first appear. */
export function categoriesOf(goods: readonly AuctionGoodsVo[]): string[] {
  return [ALL_GOODS, WATCHED_GOODS, ...new Set(goods.flatMap((each) => each.getReward()?.type ?? []))];
}

/** Watched goods first, settled ones behind the open ones, those that nobody wanted last. */
export function goodsOf(goods: readonly AuctionGoodsVo[], category: string): AuctionGoodsVo[] {
  const belongs = (each: AuctionGoodsVo) =>
    category === WATCHED_GOODS ? each.attention : category === ALL_GOODS || each.getReward()?.type === category;
  return goods.filter(belongs).sort((a, b) => weightOf(b) - weightOf(a));
}

function weightOf({ sort, deal, belong, attention }: AuctionGoodsVo): number {
  return sort - (deal ? 1000 : 0) - (deal && !belong ? 10_000 : 0) + (attention ? 20_000 : 0);
}
