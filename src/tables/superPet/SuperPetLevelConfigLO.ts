import { Int, table } from '../core/table';

/** The experience that fills each level of a spirit pet. */
export const SuperPetLevelConfigLO = table('SuperPetLevelConfigLO', {
  id: Int,
  exp: Int,
});
