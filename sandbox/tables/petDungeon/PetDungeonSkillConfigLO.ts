import { rows } from '#tables/core/TableWriter';
import { PetDungeonSkillConfigLO } from '#tables/petDungeon/PetDungeonSkillConfigLO';
import { SKILLS } from './dungeon';

export default rows(
  PetDungeonSkillConfigLO,
  SKILLS.map((id) => ({ id, maBaseId: id })),
);
