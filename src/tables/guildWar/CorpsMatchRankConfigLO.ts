import { Int, Rewards, table } from '../core/table';

/** What the places of a season earn. The id is the first place of a band. */
export const CorpsMatchRankConfigLO = table('CorpsMatchRankConfigLO', { id: Int, rewards: Rewards });
