import { Costs, Int, table } from '../core/table';

/** By the id of a package activity. */
export const LimitPackageActivityConfigLO = table('LimitPackageActivityConfigLO', {
  id: Int,
  /** The charge that it aims at. */
  chargeAmount: Int,
  /** The first is what its packages hold. */
  costs: Costs,
});
