import { Attrs } from '../core/columns';
import { Int, Lang, list, Text, table } from '../core/table';

/** Skills that features grant, by tag and level. */
export const ModuleSkillConfigLO = table('ModuleSkillConfigLO', {
  id: Int,
  tag: Text,
  level: Int,
  name: Lang,
  desc: Lang,
  buffDesc: Lang,
  icon: Text,
  quailty: Int,
  initIds: list(Text),
  skillIds: list(Text),
  passiveIds: list(Text),
  fixedValues: Attrs,
});
