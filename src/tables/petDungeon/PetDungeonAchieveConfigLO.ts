import { Int, Lang, Rewards, table } from '../core/table';

/** Rewards for levels of the companion dungeon; the id is the level. */
export const PetDungeonAchieveConfigLO = table('PetDungeonAchieveConfigLO', { id: Int, title: Lang, rewards: Rewards });
