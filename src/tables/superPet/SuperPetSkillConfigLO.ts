import { Bool, Int, Lang, Text, table } from '../core/table';

/** Skills of spirit pets. */
export const SuperPetSkillConfigLO = table('SuperPetSkillConfigLO', {
  id: Int,
  skillName: Lang,
  skillIcon: Text,
  skillSQIcon: Text,
  active: Bool,
});
