import { Int, Lang, Text, table } from '../core/table';

/** Slots of gear in their order. */
export const EquipTypeConfigLO = table('EquipTypeConfigLO', {
  id: Int,
  equipType: Int,
  name: Lang,
  icon: Text,
  prefix: Text,
});
