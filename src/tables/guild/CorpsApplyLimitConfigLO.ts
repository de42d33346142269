import { Int, Lang, table } from '../core/table';

/** The levels that a guild may ask of those who apply. */
export const CorpsApplyLimitConfigLO = table('CorpsApplyLimitConfigLO', { id: Int, desc: Lang });
