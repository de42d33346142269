import { Int, Rewards, table } from '../core/table';

/** What the season's ranking of the companion dungeon pays; each row reaches to the rank before the next one's. */
export const PetDungeonRankConfigLO = table('PetDungeonRankConfigLO', { id: Int, rank: Int, rewards: Rewards });
