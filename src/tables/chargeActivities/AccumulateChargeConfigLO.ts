import { Int, Rewards, table } from '../core/table';

/** The tiers of accumulated charges. A first one of no money is a free reward for every day. */
export const AccumulateChargeConfigLO = table('AccumulateChargeConfigLO', {
  id: Int,
  activityId: Int,
  /** Fen. */
  needMoney: Int,
  rewards: Rewards,
});
