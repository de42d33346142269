import { rows } from '#tables/core/TableWriter';
import { LimitGiftConfigLO } from '#tables/gifts/LimitGiftConfigLO';
import { rowsOf } from '../activity/activityRows';
import { goodsOfPrice } from '../shop/prices';
import { PLATE_GIFTS, stardust, tokens } from './activities';

export default rows(
  LimitGiftConfigLO,
  rowsOf(PLATE_GIFTS, [
    { name: '观星小礼', rewards: tokens(1), dailyLimit: 1 },
    { name: '推演锦囊', rewards: `${tokens(3)},${stardust(10)}`, costItems: '0_1_500', dailyLimit: 3 },
    { name: '紫微锦囊', rewards: `${tokens(8)},0_1_600`, chargeId: goodsOfPrice(6), dailyLimit: 2 },
    { name: '北斗锦囊', rewards: `${tokens(40)},2_1401_30`, chargeId: goodsOfPrice(30), dailyLimit: 2 },
    {
      name: '河洛锦囊',
      rewards: `${tokens(130)},2_1302_10,${stardust(80)}`,
      chargeId: goodsOfPrice(98),
      totalLimit: 5,
    },
    {
      name: '乾坤锦囊',
      rewards: `${tokens(260)},2_1302_30,${stardust(200)}`,
      chargeId: goodsOfPrice(198),
      totalLimit: 3,
    },
  ]),
);
