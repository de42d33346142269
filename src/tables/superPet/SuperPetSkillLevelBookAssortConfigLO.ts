import { Int, Lang, Text, table } from '../core/table';

/** Classes of skill books. */
export const SuperPetSkillLevelBookAssortConfigLO = table('SuperPetSkillLevelBookAssortConfigLO', {
  id: Int,
  quality: Int,
  name: Lang,
  color: Text,
  stroke: Text,
});
