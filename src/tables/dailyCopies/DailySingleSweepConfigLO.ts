import { Costs, Int, table } from '../core/table';

/** What the sweeps of a day cost; the id counts them. */
export const DailySingleSweepConfigLO = table('DailySingleSweepConfigLO', { id: Int, sweepCost: Costs });
