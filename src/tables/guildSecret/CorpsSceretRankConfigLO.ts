// The table's name and columns are our own: a server's may differ.

import { Int, Rewards, table } from '../core/table';

/** What the places in the damage to the secret boss earn. The id is the first place of a band. */
export const CorpsSceretRankConfigLO = table('CorpsSceretRankConfigLO', { id: Int, rewards: Rewards });
