import { rows } from '#tables/core/TableWriter';
import { SuperPetSkillLevelBookAssortConfigLO } from '#tables/superPet/SuperPetSkillLevelBookAssortConfigLO';

export default rows(
  SuperPetSkillLevelBookAssortConfigLO,
  ['初阶', '中阶', '高阶'].map((name, index) => ({ id: index + 1, quality: index + 2, name })),
);
