import { Int, Rewards, table } from '../core/table';

/** What the season's ranking of the companion dungeon pays; the id is the first rank, and a row reaches to that of the next. */
export const PetDungeonRankConfigLO = table('PetDungeonRankConfigLO', { id: Int, rewards: Rewards });
