import { rows } from '#tables/core/TableWriter';
import { DailySingleSweepConfigLO } from '#tables/dailyCopies/DailySingleSweepConfigLO';

/** The first sweep of a day is free. */
export default rows(DailySingleSweepConfigLO, [
  { id: 1 },
  { id: 2, sweepCost: '0_1_30' },
  { id: 3, sweepCost: '0_1_60' },
  { id: 4, sweepCost: '0_1_100' },
]);
