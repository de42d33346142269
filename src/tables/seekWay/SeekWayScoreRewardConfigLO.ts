import { Int, Reward, table } from '../core/table';

/** What a score earns at once. It has to be higher than that of the row. */
export const SeekWayScoreRewardConfigLO = table('SeekWayScoreRewardConfigLO', {
  id: Int,
  /** A row of `SeekWaySplitGroupConfigLO`. */
  group: Int,
  score: Int,
  rewards: Reward,
});
