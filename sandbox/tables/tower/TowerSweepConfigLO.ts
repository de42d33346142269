import { rows } from '#tables/core/TableWriter';
import { TowerSweepConfigLO } from '#tables/tower/TowerSweepConfigLO';

/** The first claim of a day is free. */
export default rows(TowerSweepConfigLO, [{ id: 1 }, { id: 2, sweepCost: '0_1_50' }, { id: 3, sweepCost: '0_1_100' }]);
