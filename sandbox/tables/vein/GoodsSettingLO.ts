import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { daily, fromLevel, shelf } from '../shop/goods';
import { elixirIdOf, VEIN_LEVEL, WARM_HERB } from './veins';

export default rows(
  GoodsSettingLO,
  shelf('MALL_COPPER', 1400, [
    { rewards: `2_${WARM_HERB}_10`, costs: '0_0_2000', ...daily(10), ...fromLevel(VEIN_LEVEL) },
    ...[1, 2, 3, 4, 5].map((level) => ({
      rewards: `2_${elixirIdOf(level, 1)}_5`,
      costs: `0_0_${3000 * level}`,
      ...daily(5),
      ...fromLevel(VEIN_LEVEL + 15 * (level - 1)),
    })),
  ]).map((goods) => ({ ...goods, sort: goods.id })),
);
