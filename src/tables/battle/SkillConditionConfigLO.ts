import { Float, Lang, Text, table } from '../core/table';

/** When a hidden weapon strikes. */
export const SkillConditionConfigLO = table('SkillConditionConfigLO', {
  id: Text,
  pro: Float,
  desc: Lang,
});
