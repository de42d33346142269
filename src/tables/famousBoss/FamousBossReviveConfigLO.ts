import { Costs, Int, table } from '../core/table';

/** How the fallen come back, by the number of their deaths in the event. */
export const FamousBossReviveConfigLO = table('FamousBossReviveConfigLO', {
  id: Int,
  /** Seconds until the fallen rise by themselves. */
  reviveTimeSeconds: Int,
  /** This many seconds of the wait cost `costItems` to skip; fewer cost in proportion. */
  onceTime: Int,
  costItems: Costs,
});
