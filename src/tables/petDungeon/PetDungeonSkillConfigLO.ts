import { Int, table } from '../core/table';

/** Martial arts met in the companion dungeon. */
export const PetDungeonSkillConfigLO = table('PetDungeonSkillConfigLO', {
  id: Int,
  maBaseId: Int,
});
