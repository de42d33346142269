import { Int, Lang, Text, table } from '../core/table';

/** The thresholds of each suit of artifact souls, the lowest first. */
export const EquipmentSuitConfigLO = table('EquipmentSuitConfigLO', {
  id: Int,
  type: Text,
  name: Lang,
  amount: Int,
  /** JSON with one key: the tag of a skill, and its level. */
  skillTag2Lv: Text,
});
