import { rows } from '#tables/core/TableWriter';
import { LimitGiftConfigLO } from '#tables/gifts/LimitGiftConfigLO';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { goodsOfPrice } from '../shop/prices';
import { DICE_EXCHANGE, dice } from './activities';

export default rows(
  LimitGiftConfigLO,
  rowsOf(DICE_EXCHANGE, [
    { rewards: dice(1), dailyLimit: 1 },
    { rewards: art(22), costItems: '0_1_2880', totalLimit: 1, specImg: 'hot' },
    { rewards: '2_1302_1', costItems: '0_1_680', totalLimit: 3 },
    { rewards: '2_1003_1', costItems: '0_1_300', totalLimit: 5 },
    { rewards: '2_1103_10', costItems: '0_1_200', totalLimit: 10 },
    { rewards: '2_1401_2', costItems: '0_1_180', totalLimit: 10 },
    { rewards: '2_1102_30', costItems: '0_1_90', totalLimit: 20 },
    { rewards: '2_1501_5', costItems: '0_0_50000', dailyLimit: 2 },
    { rewards: dice(140), chargeId: goodsOfPrice(30), totalLimit: 2, specImg: 'hot', discount: '5折' },
  ]),
);
