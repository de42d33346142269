import { Costs, Int, table } from '../core/table';

/** The price of leaving a camp; the id is its level. Without a row it can't be left. */
export const MartialArtsCampRollbackConfigLO = table('MartialArtsCampRollbackConfigLO', { id: Int, costItems: Costs });
