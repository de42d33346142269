import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { daily, fromLevel, shelf } from '../shop/goods';
import { WING_FOOD, WING_LEVEL, WING_SOUL, WING_STAGE_PILL } from './wings';

export default rows(
  GoodsSettingLO,
  shelf('MALL_ENTER', 6500, [
    { rewards: `2_${WING_FOOD}_20`, costs: '0_1_60', ...daily(5) },
    { rewards: `2_${WING_STAGE_PILL}_1`, costs: '0_1_120', ...daily(3) },
    { rewards: `2_${WING_SOUL}_5`, costs: '0_1_300', ...daily(2) },
  ]).map((goods) => ({ ...goods, ...fromLevel(WING_LEVEL), sort: goods.id })),
);
