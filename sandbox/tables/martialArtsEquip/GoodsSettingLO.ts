import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { daily, fromLevel, shelf } from '../shop/goods';
import { equipItem, OPEN_LEVEL } from './equips';

export default rows(
  GoodsSettingLO,
  shelf('MALL_ENTER', 1800, [
    { rewards: equipItem('RELIC', 1), costs: '0_1_120', ...daily(3) },
    { rewards: equipItem('INCENSE', 1), costs: '0_1_60', ...daily(5) },
    { rewards: equipItem('LOTUS', 1), costs: '0_1_150', ...daily(3) },
  ]).map((goods) => ({ ...goods, ...fromLevel(OPEN_LEVEL), sort: goods.id })),
);
