import { Int, Rewards, table } from '../core/table';

/** The days of paid sign-ins. */
export const ChargeSignRewardConfigLO = table('ChargeSignRewardConfigLO', {
  id: Int,
  /** The activity. */
  baseId: Int,
  day: Int,
  freeRewards: Rewards,
  chargeRewards: Rewards,
});
