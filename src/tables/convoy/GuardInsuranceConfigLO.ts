import { Costs, Int, Rewards, table } from '../core/table';

/** Insurances for a cart. */
export const GuardInsuranceConfigLO = table('GuardInsuranceConfigLO', {
  id: Int,
  group: Int,
  quality: Int,
  costItems: Costs,
  /** Percentage points of the hit points. */
  per: Int,
  rewards: Rewards,
});
