import { Attrs } from '../core/columns';
import { Costs, Int, Lang, list, Text, table } from '../core/table';

/** Skills of spirit pets by level; the id is that of the book. */
export const SuperPetSkillLevelConfigLO = table('SuperPetSkillLevelConfigLO', {
  id: Int,
  skillId: Int,
  level: Int,
  skillDesc: Lang,
  skillIds: list(Text),
  fixedValues: Attrs,
  costItems: Costs,
  assortId: Int,
});
