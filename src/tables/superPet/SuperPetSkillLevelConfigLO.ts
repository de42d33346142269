import { Attrs } from '../core/columns';
import { Cost, Int, Lang, Text, table } from '../core/table';

/** Skills of spirit pets by level; the id is that of the book. */
export const SuperPetSkillLevelConfigLO = table('SuperPetSkillLevelConfigLO', {
  id: Int,
  skillId: Int,
  level: Int,
  skillDesc: Lang,
  /** One text, "tag:level": a row of `ModuleSkillConfigLO`. */
  skillIds: Text,
  fixedValues: Attrs,
  costItems: Cost,
  assortId: Int,
});
