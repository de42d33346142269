import { Int, Reward, Rewards, Text, table } from '../core/table';

/** Contents of chests. */
export const BoxRewardConfigLO = table('BoxRewardConfigLO', {
  id: Int,
  /** The `useContent` of the chest. */
  itemContent: Text,
  reward: Reward,
  rewards: Rewards,
});
