import { Costs, Int, table } from '../core/table';

/** What it costs to change one gemstone into another kind, by its level. Levels without a row can't be changed. */
export const GemstoneTransformConfigLO = table('GemstoneTransformConfigLO', { id: Int, costItems: Costs });
