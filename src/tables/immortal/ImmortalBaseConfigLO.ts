import { Int, Lang, Text, table } from '../core/table';

/** The immortals who may stand by a player. */
export const ImmortalBaseConfigLO = table('ImmortalBaseConfigLO', {
  id: Int,
  name: Lang,
  nameImg: Text,
  quality: Int,
  /** Of `ModuleSkillConfigLO`. */
  skillTag: Text,
  /** Row of `RoleSkinLO`. */
  model: Int,
});
