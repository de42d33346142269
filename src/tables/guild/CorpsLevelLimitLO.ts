import { Int, table } from '../core/table';

/** The levels of a guild: how many members it holds, and the experience that leads to the next one. */
export const CorpsLevelLimitLO = table('CorpsLevelLimitLO', { id: Int, num: Int, exp: Int });
