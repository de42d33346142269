import { Bool, Float, Int, Rewards, Text, table } from '../core/table';

/** What lies on the rings of a plate. */
export const TurntableRewardConfigLO = table('TurntableRewardConfigLO', {
  id: Int,
  poolId: Text,
  /** Whether it lies on the inner ring, else on the outer one. */
  rewardType: Bool,
  grand: Bool,
  rewards: Rewards,
  /** The chance that is shown, as a share of 1. */
  pro: Float,
});
