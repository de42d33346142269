import { Int, table } from '../core/table';

/** The experience that leads out of each level of a run in the companion dungeon. The first level is 0. */
export const PetDungeonExpConfigLO = table('PetDungeonExpConfigLO', { id: Int, exp: Int });
