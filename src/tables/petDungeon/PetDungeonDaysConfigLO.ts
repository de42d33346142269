import { Int, table } from '../core/table';

/** The days of each level of the companion dungeon, in their order. */
export const PetDungeonDaysConfigLO = table('PetDungeonDaysConfigLO', { id: Int, level: Int, days: Int });
