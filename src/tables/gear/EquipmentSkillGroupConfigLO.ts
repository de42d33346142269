import { Int, Text, table } from '../core/table';

/** The skills that an artifact soul can come with. */
export const EquipmentSkillGroupConfigLO = table('EquipmentSkillGroupConfigLO', {
  id: Int,
  group: Int,
  skillTag2Lv: Text,
});
