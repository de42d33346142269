import { Costs, Int, table } from '../core/table';

/** What the daily reward of the trial tower costs; the id counts the claims of a day. */
export const TowerSweepConfigLO = table('TowerSweepConfigLO', { id: Int, sweepCost: Costs });
