import { rows } from '#tables/core/TableWriter';
import { LotterySelectConfigLO } from '#tables/lottery/LotterySelectConfigLO';
import { rowsOf } from '../activity/activityRows';
import { CARD_FLIP, slips } from './activities';

export default rows(
  LotterySelectConfigLO,
  rowsOf(
    CARD_FLIP,
    [1, 2, 3, 4].map((tier) => ({ tier, grandPoolId: `flip_${tier}`, costItemList: slips(1) })),
  ),
);
