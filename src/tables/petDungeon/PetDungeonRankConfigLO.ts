import { Int, Rewards, table } from '../core/table';

/** What the places of a season of the companion dungeon earn. The id is the first rank; a row reaches to the next. */
export const PetDungeonRankConfigLO = table('PetDungeonRankConfigLO', { id: Int, rewards: Rewards });
