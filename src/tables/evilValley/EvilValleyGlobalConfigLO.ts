import { Int, Rewards, table } from '../core/table';

/** Rewards for everybody, once one player of the server has as many stars as the row's id. */
export const EvilValleyGlobalConfigLO = table('EvilValleyGlobalConfigLO', { id: Int, rewards: Rewards });
