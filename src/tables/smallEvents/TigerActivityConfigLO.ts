import { Costs, Int, table } from '../core/table';

/** Slot machines, by activity id. */
export const TigerActivityConfigLO = table('TigerActivityConfigLO', { id: Int, dailyFreeTimes: Int, costItems: Costs });
