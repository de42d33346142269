import { Int, Lang, table } from '../core/table';

/** What soul levels add to a companion's skill. */
export const PetSoulStageSkillConfigLO = table('PetSoulStageSkillConfigLO', {
  id: Int,
  petConfigId: Int,
  level: Int,
  soulLevel: Int,
  desc: Lang,
});
