import { Int, Rewards, Text, table } from '../core/table';

/** What the places of each subject's daily ranking earn. */
export const AnsweringRankRewardConfigLO = table('AnsweringRankRewardConfigLO', {
  id: Int,
  type: Text,
  rank: Int,
  rewards: Rewards,
});
