import { Costs, Int, table } from '../core/table';

/** The stars from which a martial art can be rolled back; the id is the star. */
export const MartialArtsRollbackConfigLO = table('MartialArtsRollbackConfigLO', { id: Int, costItems: Costs });
