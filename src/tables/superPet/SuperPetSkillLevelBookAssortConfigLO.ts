import { Int, Text, table } from '../core/table';

/** Classes of skill books. */
export const SuperPetSkillLevelBookAssortConfigLO = table('SuperPetSkillLevelBookAssortConfigLO', {
  id: Int,
  quality: Int,
  color: Text,
  stroke: Text,
});
