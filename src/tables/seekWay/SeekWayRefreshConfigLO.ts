import { Cost, Int, table } from '../core/table';

/** Prices of other opponents, by the number of the day's purchase. The last row holds for all beyond it. */
export const SeekWayRefreshConfigLO = table('SeekWayRefreshConfigLO', { id: Int, costItems: Cost });
