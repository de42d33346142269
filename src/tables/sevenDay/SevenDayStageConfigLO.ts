import { Int, Rewards, table } from '../core/table';

/** What the score of the seven days brings, rising. */
export const SevenDayStageConfigLO = table('SevenDayStageConfigLO', {
  id: Int,
  baseId: Int,
  needScore: Int,
  rewards: Rewards,
});
