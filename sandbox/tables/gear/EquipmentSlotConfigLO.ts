import { rows } from '#tables/core/TableWriter';
import { EquipmentSlotConfigLO } from '#tables/gear/EquipmentSlotConfigLO';

export default rows(
  EquipmentSlotConfigLO,
  Array.from({ length: 11 }, (_, id) => ({ id, costs: `0_1_${50 * (id + 1)}` })),
);
