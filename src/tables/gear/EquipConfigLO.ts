import { Int, Lang, Text, table } from '../core/table';

/** Gear of the idle battle. */
export const EquipConfigLO = table('EquipConfigLO', {
  id: Int,
  name: Lang,
  quality: Int,
  type: Int,
  icon: Text,
});
