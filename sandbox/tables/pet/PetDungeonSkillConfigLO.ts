import { rows } from '#tables/core/TableWriter';
import { PetDungeonSkillConfigLO } from '#tables/pet/PetDungeonSkillConfigLO';

export default rows(
  PetDungeonSkillConfigLO,
  [1, 2, 3].map((id) => ({ id, maBaseId: id })),
);
