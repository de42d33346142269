import { Costs, Int, Rewards, table } from '../core/table';

/** Insurances for a cart. */
export const GuardInsuranceConfigLO = table('GuardInsuranceConfigLO', {
  id: Int,
  group: Int,
  quality: Int,
  costItems: Costs,
  /** By how many percentage points of the hit points it insures the cart. */
  per: Int,
  rewards: Rewards,
});
