import { Int, Text, table } from '../core/table';

/** The rounds of the thousand draws. */
export const ThousandLotteryConfigLO = table('ThousandLotteryConfigLO', {
  id: Int,
  activityId: Int,
  round: Int,
  /** The `level` of the main line's block that has to be cleared. */
  level: Int,
  poolId: Text,
});
