import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';

export default rows(GoodsSettingLO, [
  { id: 1, mallId: 'MALL_ENTER', rewards: '2_1001_10', costs: '0_1_50', limit: 5, refCorn: '0 0 0 * * ?' },
  { id: 2, mallId: 'MALL_ENTER', rewards: '2_1002_5', costs: '0_1_120', limit: 3, refCorn: '0 0 0 * * ?' },
  { id: 3, mallId: 'MALL_ENTER', rewards: '2_1103_1', costs: '0_1_200' },
  { id: 4, mallId: 'MALL_ENTER', rewards: '2_1401_1', costs: '0_1_280', discount: 8 },
  { id: 5, mallId: 'MALL_CORPS', rewards: '2_1105_1', costs: '3_3_500', limit: 2, refCorn: '0 0 0 ? * 2' },
]);
