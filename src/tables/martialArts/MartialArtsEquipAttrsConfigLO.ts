import { Float, Int, Text, table } from '../core/table';

/** The extra attributes that stages add, level by level. */
export const MartialArtsEquipAttrsConfigLO = table('MartialArtsEquipAttrsConfigLO', {
  id: Int,
  type: Text,
  level: Int,
  fixValue: Float,
});
