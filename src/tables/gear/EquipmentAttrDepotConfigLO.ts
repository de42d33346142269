import { Float, Int, Text, table } from '../core/table';

/** What a random entry of an artifact soul can be, by its group. */
export const EquipmentAttrDepotConfigLO = table('EquipmentAttrDepotConfigLO', {
  id: Int,
  group: Int,
  attrName: Text,
  value: Float,
});
