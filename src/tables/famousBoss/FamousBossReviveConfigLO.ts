import { Costs, Int, table } from '../core/table';

/** How the fallen come back, by the number of their deaths in the event. */
export const FamousBossReviveConfigLO = table('FamousBossReviveConfigLO', {
  id: Int,
  /** Until they rise by themselves. */
  reviveTimeSeconds: Int,
  /** Each begun stretch of so many seconds costs `costItems` to skip. */
  onceTime: Int,
  costItems: Costs,
});
