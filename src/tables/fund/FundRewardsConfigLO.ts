import { Int, Rewards, Text, table } from '../core/table';

/** The levels of funds, in their order. */
export const FundRewardsConfigLO = table('FundRewardsConfigLO', {
  id: Int,
  baseId: Int,
  /** The content of a condition of the fund's `conditionType`. */
  content: Text,
  freeRewards: Rewards,
  chargeRewards: Rewards,
});
