import { rows } from '#tables/core/TableWriter';
import { LimitGiftConfigLO } from '#tables/gifts/LimitGiftConfigLO';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { goodsOfPrice } from '../shop/prices';
import { bells, EVIL_EXCHANGE, LOULAN_BOOST, LOULAN_EXCHANGE } from './activities';

export default rows(LimitGiftConfigLO, [
  ...rowsOf(LOULAN_EXCHANGE, [
    { rewards: '0_1_20', dailyLimit: 1 },
    { rewards: art(19), costItems: bells(60), totalLimit: 1, specImg: 'hot', discount: '6折' },
    { rewards: '2_1302_1', costItems: bells(20), totalLimit: 5 },
    { rewards: '2_1102_30', costItems: bells(2), dailyLimit: 5 },
    { rewards: '2_1003_1', costItems: '0_1_200', dailyLimit: 3 },
    { rewards: '2_1401_100', chargeId: goodsOfPrice(30), totalLimit: 3, discount: '5折' },
    {
      rewards: '2_1302_50',
      chargeId: goodsOfPrice(98),
      totalLimit: 1,
      specImg: 'hot',
      discount: '4折',
    },
    { rewards: '2_1001_2', costItems: '0_0_20000', dailyLimit: -1, totalLimit: -1 },
  ]),
  ...rowsOf(LOULAN_BOOST, [
    { name: '沙漠清泉', rewards: bells(1), dailyLimit: 1 },
    { name: '向导行囊', rewards: `${bells(5)},2_1102_20`, costItems: '0_1_600', dailyLimit: 2 },
    { name: '商队补给', rewards: `${bells(10)},0_1_600`, chargeId: goodsOfPrice(6), dailyLimit: 1 },
    { name: '古城秘图', rewards: `${bells(60)},2_1302_10`, chargeId: goodsOfPrice(30), totalLimit: 5 },
    { name: '楼兰宝藏', rewards: `${bells(220)},2_1302_30,0_1_9800`, chargeId: goodsOfPrice(98), totalLimit: 3 },
  ]),
  ...rowsOf(EVIL_EXCHANGE, [
    { rewards: '2_1001_2', dailyLimit: 1 },
    { rewards: art(13), costItems: bells(40), totalLimit: 2 },
    { rewards: art(14), costItems: bells(40), totalLimit: 2 },
    { rewards: '2_1401_2', costItems: bells(6), dailyLimit: 3 },
    { rewards: '2_1102_40', costItems: bells(2), dailyLimit: 5 },
    { rewards: '2_1003_1', costItems: '0_1_200', dailyLimit: 3 },
    { rewards: '2_1302_1', costItems: bells(20), totalLimit: 5 },
    { rewards: bells(45), chargeId: goodsOfPrice(30), totalLimit: 3, discount: '5折' },
    { rewards: `${art(33)},0_1_8000`, chargeId: goodsOfPrice(98), totalLimit: 1, specImg: 'hot', discount: '4折' },
  ]),
]);
