// The table's name and columns are our own: a server's may differ.

import { Int, Rewards, table } from '../core/table';

/** What the places of an event earn. Each row holds from its rank to that of the next. */
export const FamousBossRankConfigLO = table('FamousBossRankConfigLO', { id: Int, rank: Int, rewards: Rewards });
