import { Float, Int, Text, table } from '../core/table';

/** The twelve slots of artifact souls in their order. */
export const EquipmentTypeConfigLO = table('EquipmentTypeConfigLO', {
  id: Int,
  equipType: Text,
  refineCostRate: Float,
});
