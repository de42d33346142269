import { Cost, Int, table } from '../core/table';

/** Super wheels, by activity id. Both counts are for one day. */
export const LuckLotteryBaseConfigLO = table('LuckLotteryBaseConfigLO', {
  id: Int,
  lotteryCost: Cost,
  lotteryTimes: Int,
  freeTimes: Int,
});
