import { rows } from '#tables/core/TableWriter';
import { CommonGiftConfigLO } from '#tables/gifts/CommonGiftConfigLO';
import { rowsOf } from '../activity/activityRows';
import { goodsOfPrice } from '../shop/prices';
import { CONVOY_GIFTS } from './activities';
import { AMBUSH } from './convoys';

export default rows(
  CommonGiftConfigLO,
  rowsOf(CONVOY_GIFTS, [
    { name: '镖师茶钱', rewards: '0_1_20,2_1001_3', buyLimit: 1, dailyReset: true },
    { name: '说书人的消息', rewards: `4_${AMBUSH}_1`, advertisement: true, buyLimit: 2, dailyReset: true },
    { name: '绿林请帖', rewards: `4_${AMBUSH}_3`, costs: '0_1_90', buyLimit: 3, dailyReset: true },
    { name: '镖旗一面', rewards: '0_1_600,2_1103_100', chargeId: goodsOfPrice(6), buyLimit: 1, discountDesc: 8 },
    {
      name: '总镖头的家底',
      rewards: '0_1_6800,2_1103_600,2_1102_1000',
      chargeId: goodsOfPrice(68),
      buyLimit: 2,
      discountDesc: 5,
    },
  ]),
);
