import { Int, Rewards, Text, table } from '../core/table';

/** What players may wish for. */
export const MidAutumnRewardConfigLO = table('MidAutumnRewardConfigLO', {
  id: Int,
  poolId: Text,
  rewards: Rewards,
});
