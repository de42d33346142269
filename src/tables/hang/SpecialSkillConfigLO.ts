import { Int, Lang, Text, table } from '../core/table';

/** The traits of bosses. */
export const SpecialSkillConfigLO = table('SpecialSkillConfigLO', {
  id: Int,
  name: Lang,
  /** The plate under the name, in the colour of the trait's quality. */
  specialSkillIcon: Text,
  desc: Lang,
});
