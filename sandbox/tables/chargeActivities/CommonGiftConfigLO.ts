import { rows } from '#tables/core/TableWriter';
import { CommonGiftConfigLO } from '#tables/gifts/CommonGiftConfigLO';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { goodsOfPrice } from '../shop/prices';
import { IMMORTAL_GIFTS } from './activities';

export default rows(
  CommonGiftConfigLO,
  rowsOf(IMMORTAL_GIFTS, [
    { name: '仙童献桃', rewards: '2_1501_1,0_1_20', buyLimit: 1, dailyReset: true },
    {
      name: '蓬莱玉露',
      rewards: '2_1501_100,0_1_1800,2_1002_100,2_1003_20',
      chargeId: goodsOfPrice(18),
      buyLimit: 3,
      discountDesc: 8,
    },
    {
      name: '昆仑天书',
      rewards: `${art(22)},0_1_31000,2_1003_50`,
      chargeId: goodsOfPrice(98),
      buyLimit: 1,
      discountDesc: 6,
    },
  ]),
);
