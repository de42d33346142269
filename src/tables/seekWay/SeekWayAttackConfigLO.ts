import { Cost, Int, table } from '../core/table';

/** Prices of further attacks, by the number of the day's purchase. The last row holds for all beyond it. */
export const SeekWayAttackConfigLO = table('SeekWayAttackConfigLO', { id: Int, costItems: Cost });
