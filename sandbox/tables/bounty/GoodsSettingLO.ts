import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { daily, forever, shelf, weekly } from '../shop/goods';

export default rows(
  GoodsSettingLO,
  shelf('MALL_BOUNTY', 6001, [
    { rewards: '2_1401_1', costs: '3_1_400', ...weekly(5) },
    { rewards: '2_1003_1', costs: '3_1_240', ...weekly(5) },
    { rewards: '2_1001_10', costs: '3_1_60', ...daily(3) },
    { rewards: '0_1_100', costs: '3_1_500', ...weekly(2) },
    { rewards: '0_0_100000', costs: '3_1_80', ...daily(5) },
    { rewards: '2_1401_5', costs: '3_1_1600', ...forever(1) },
  ]),
);
