import { Bool, Float, Int, Rewards, Text, table } from '../core/table';

/** What the themed lotteries give. */
export const LotteryNewThemeRewardConfigLO = table('LotteryNewThemeRewardConfigLO', {
  id: Int,
  poolId: Text,
  isGrand: Bool,
  /** For a grand prize: the draw at which it is certain. */
  most: Int,
  rewards: Rewards,
  /** The chance that is shown, as a share of 1. */
  pro: Float,
});
