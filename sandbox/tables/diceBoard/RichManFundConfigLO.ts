import { rows } from '#tables/core/TableWriter';
import { RichManFundConfigLO } from '#tables/diceBoard/RichManFundConfigLO';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { goodsOfPrice } from '../shop/prices';
import { DICE_BOARD, dice } from './activities';

export default rows(
  RichManFundConfigLO,
  rowsOf(DICE_BOARD, [
    { round: 1, freeRewards: '0_1_60', chargeRewards: dice(10), costItems: '0_1_300' },
    { round: 2, freeRewards: '2_1001_5', chargeRewards: '2_1401_100', chargeGoodsId: goodsOfPrice(6) },
    { round: 4, freeRewards: dice(5), chargeRewards: '2_1103_40', costItems: '0_1_680' },
    { round: 6, freeRewards: '2_1401_2', chargeRewards: dice(100), chargeGoodsId: goodsOfPrice(30) },
    { round: 9, freeRewards: '2_1302_1', chargeRewards: '2_1003_5', costItems: '0_1_1280' },
    { round: 12, freeRewards: '0_1_300', chargeRewards: '2_1302_50', chargeGoodsId: goodsOfPrice(68) },
    { round: 16, freeRewards: '2_1003_2', chargeRewards: art(22), costItems: '0_1_2980' },
    { round: 20, freeRewards: art(18), chargeRewards: art(25), chargeGoodsId: goodsOfPrice(128) },
  ]),
);
