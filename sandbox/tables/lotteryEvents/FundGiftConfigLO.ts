import { rows } from '#tables/core/TableWriter';
import { FundGiftConfigLO } from '#tables/lottery/FundGiftConfigLO';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { goodsOfPrice } from '../shop/prices';
import { insights, THEME_ARTS, UP_STAR } from './activities';

const giftsOf = (baseId: number) => [
  { star: 5, freeRewards: insights(2), chargeRewards: `${insights(5)},2_1102_50`, costItems: '0_1_600', limitTimes: 2 },
  {
    star: 6,
    freeRewards: '0_1_200',
    chargeRewards: `${insights(10)},0_1_3000,2_1401_30`,
    chargeGoodsId: goodsOfPrice(30),
    limitTimes: 1,
  },
  { star: 7, freeRewards: insights(5), chargeRewards: '2_1102_200,2_1105_5', costItems: '0_1_1200', limitTimes: -1 },
  {
    star: 8,
    freeRewards: '2_1401_5',
    chargeRewards: `${art(baseId)},0_1_9800`,
    chargeGoodsId: goodsOfPrice(98),
    limitTimes: 1,
  },
  {
    star: 10,
    freeRewards: art(baseId),
    chargeRewards: `${art(baseId)},${insights(20)},2_1302_20`,
    chargeGoodsId: goodsOfPrice(98),
    limitTimes: 2,
  },
];

export default rows(
  FundGiftConfigLO,
  rowsOf(
    UP_STAR,
    THEME_ARTS.flatMap((baseId) => giftsOf(baseId).map((gift) => ({ baseId, ...gift }))),
  ),
);
