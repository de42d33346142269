import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { daily, fromLevel, shelf } from '../shop/goods';
import { GemItem, gemItem, OPEN_LEVEL } from './gemstones';

/** The day's task pays with stones, but needs some itself: a player who has used up theirs buys the first. */
export default rows(
  GoodsSettingLO,
  shelf('MALL_COPPER', GemItem.STONE, [
    { rewards: gemItem('STONE', 6), costs: '0_0_10000', ...daily(5), ...fromLevel(OPEN_LEVEL) },
  ]).map((goods) => ({ ...goods, sort: goods.id })),
);
