import { Costs, Int, Text, table } from '../core/table';

/** Themed lotteries; the id is the activity's. */
export const LotteryNewThemeConfigLO = table('LotteryNewThemeConfigLO', {
  id: Int,
  poolId: Text,
  /** Free draws of a day. */
  freeTimes: Int,
  /** Draws of a day that gold may pay. */
  goldLotteryTimes: Int,
  goldCostList: Costs,
  costItemList: Costs,
  multiTimes: Int,
  recordLimit: Int,
  /** UI id of the gifts that go with it. */
  boostId: Text,
});
