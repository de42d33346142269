import { rows } from '#tables/core/TableWriter';
import { CustomGiftConfigLO } from '#tables/gifts/CustomGiftConfigLO';
import { rowsOf } from '../activity/activityRows';
import { goodsOfPrice } from '../shop/prices';
import { CUSTOM_GIFT } from './activities';

const limited = (astrictBuy: number, text: string) => ({
  astrictBuy,
  desc: `${text}，限购<color=#b23a2e>${astrictBuy}</color>次`,
});

export default rows(
  CustomGiftConfigLO,
  rowsOf(CUSTOM_GIFT, [
    {
      name: '随手小礼',
      fixedReward: '0_1_20',
      choiceRewardIds: [1],
      astrictBuy: 1,
      desc: '每日可领一次，零点后重新挑选',
    },
    {
      name: '行走江湖',
      chargeGoodsId: goodsOfPrice(6),
      fixedReward: '0_1_3800,2_1001_100',
      choiceRewardIds: [1, 2],
      rebate: '800%',
      ...limited(3, '两格自选'),
    },
    {
      name: '登堂入室',
      chargeGoodsId: goodsOfPrice(68),
      fixedReward: '0_1_12800,2_1401_80,2_1102_2000',
      choiceRewardIds: [1, 2, 3],
      rebate: '600%',
      ...limited(2, '三格自选，含一门功法'),
    },
    {
      name: '满载而归',
      chargeGoodsId: goodsOfPrice(128),
      fixedReward: '0_1_12800,2_1401_200,2_1302_20,2_1003_50',
      rebate: '500%',
      ...limited(1, '无须挑选'),
    },
  ]),
);
