import { Int, Rewards, table } from '../core/table';

/** What the places of the guilds earn. The id is the first place of a band. */
export const CorpsBossRankConfigLO = table('CorpsBossRankConfigLO', { id: Int, rewards: Rewards });
