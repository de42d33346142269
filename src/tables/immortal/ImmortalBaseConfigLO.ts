import { Figure } from '../core/columns';
import { Cost, Int, Lang, Text, table } from '../core/table';

/** The immortals who may stand by a player. */
export const ImmortalBaseConfigLO = table('ImmortalBaseConfigLO', {
  id: Int,
  name: Lang,
  quality: Int,
  model: Figure,
  unlockOpenId: Text,
  unlockCosts: Cost,
  /** Tag of `ModuleSkillConfigLO`; empty without a skill. */
  skillTag: Text,
  skillDesc: Lang,
  nameImg: Text,
  qualityCardBg: Text,
});
