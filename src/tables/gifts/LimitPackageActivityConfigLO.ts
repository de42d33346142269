import { Costs, Int, table } from '../core/table';

/** Package activities, by their id. */
export const LimitPackageActivityConfigLO = table('LimitPackageActivityConfigLO', {
  id: Int,
  /** The charge that the activity aims at. */
  chargeAmount: Int,
  /** The first is what its packages hold. */
  costs: Costs,
});
