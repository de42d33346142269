import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { daily, fromLevel, shelf } from '../shop/goods';
import { IMMORTAL_LEVEL, VISITING_CARD } from './immortals';

export default rows(
  GoodsSettingLO,
  shelf('MALL_ENTER', 1300, [
    { rewards: `2_${VISITING_CARD}_1`, costs: '0_1_300', ...daily(1) },
    { rewards: '2_1503_5', costs: '0_1_100', ...daily(5) },
    { rewards: '2_1502_5', costs: '0_0_20000', ...daily(5) },
    { rewards: '2_1504_1', costs: '0_1_60', ...daily(5) },
    { rewards: '2_1505_1', costs: '0_1_150', ...daily(3) },
    { rewards: '2_1506_1', costs: '0_1_150', ...daily(3) },
  ]).map((goods) => ({ ...goods, ...fromLevel(IMMORTAL_LEVEL), sort: goods.id })),
);
