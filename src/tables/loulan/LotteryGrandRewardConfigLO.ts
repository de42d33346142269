import { Bool, Float, Int, Rewards, Text, table } from '../core/table';

/** What the treasure hunts give. */
export const LotteryGrandRewardConfigLO = table('LotteryGrandRewardConfigLO', {
  id: Int,
  poolId: Text,
  isGrand: Bool,
  /** Whether it stands beside the grand prize. */
  isCore: Bool,
  /** For a grand prize: the draw at which it is certain. */
  most: Int,
  rewards: Rewards,
  /** The chance that is shown, as a share of 1. */
  pro: Float,
});
