import { rows } from '#tables/core/TableWriter';
import { LimitGiftConfigLO } from '#tables/gifts/LimitGiftConfigLO';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { goodsOfPrice } from '../shop/prices';
import { ONE_TIME_MALL, PEARL, SUMMER_GIFT } from './activities';

const pearls = (count: number) => `2_${PEARL}_${count}`;

export default rows(LimitGiftConfigLO, [
  ...rowsOf(ONE_TIME_MALL, [
    { name: '每日赠珠', rewards: pearls(5), dailyLimit: 1 },
    { name: '定海神棍', rewards: art(26), costItems: pearls(1280), dailyLimit: 1, totalLimit: 1, discount: '3折' },
    { name: '玄冰掌', rewards: art(21), costItems: pearls(480), dailyLimit: 1, totalLimit: 3, discount: '5折' },
    { name: '招募令', rewards: '2_1401_1', costItems: pearls(15), dailyLimit: 10, discount: '7折' },
    { name: '大还丹', rewards: '2_1003_1', costItems: pearls(40), dailyLimit: 2, totalLimit: 10 },
    { name: '掌门赠礼', rewards: '2_1302_10', chargeId: goodsOfPrice(18), dailyLimit: 1, discount: '3折' },
    { name: '天蚕丝', rewards: '2_1105_2', costItems: pearls(20), dailyLimit: 5 },
    { name: '武学心得', rewards: '2_1102_20', costItems: pearls(5), dailyLimit: -1, totalLimit: -1 },
  ]),
  ...rowsOf(SUMMER_GIFT, [
    { name: '一碗酸梅汤', rewards: '0_1_20,2_1002_1', dailyLimit: 1 },
    { name: '竹林纳凉', rewards: '2_1102_40,2_1501_1', costItems: '0_1_120', dailyLimit: 3 },
    { name: '荷塘采莲', rewards: '0_1_600,2_1401_20', chargeId: goodsOfPrice(6), dailyLimit: 1, totalLimit: 3 },
    { name: '画舫听雨', rewards: '0_1_3000,2_1401_50,2_1105_30', chargeId: goodsOfPrice(30), dailyLimit: -1 },
    { name: '青莲出水', rewards: `${art(32)},0_1_9800,2_1003_30`, chargeId: goodsOfPrice(98), totalLimit: 2 },
  ]),
]);
