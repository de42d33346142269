import { constants, Int, Rewards } from '../core/table';

export const FissionValueConfigLO = constants('FissionValueConfigLO', {
  /** The level from which an invited player counts. */
  ACC_INVITE_MIN_LEVEL: Int,
  FIRST_REWARD: Rewards,
  /** The row of `ChargeGoodsLO` that completes the first invitation for money. */
  INVITE_CHARGE_ID: Int,
  SUBSCRIPTION_REWARDS: Rewards,
});
