import { Int, Lang, table } from '../core/table';

/** Classes of skill books. */
export const SuperPetSkillLevelBookAssortConfigLO = table('SuperPetSkillLevelBookAssortConfigLO', {
  id: Int,
  quality: Int,
  name: Lang,
});
