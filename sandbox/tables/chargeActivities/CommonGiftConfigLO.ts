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
      rewards: '2_1501_10,0_1_180,2_1002_10,2_1003_2',
      chargeId: goodsOfPrice(18),
      buyLimit: 3,
      discountDesc: 8,
    },
    {
      name: '昆仑天书',
      rewards: `${art(22)},0_1_980,2_1003_5`,
      chargeId: goodsOfPrice(98),
      buyLimit: 1,
      discountDesc: 6,
    },
  ]),
);
