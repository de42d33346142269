import { rows } from '#tables/core/TableWriter';
import { EquipmentLevelConfigLO } from '#tables/gear/EquipmentLevelConfigLO';

export default rows(
  EquipmentLevelConfigLO,
  Array.from({ length: 20 }, (_, index) => ({
    id: index + 1,
    baseAttrRate: 4 * index,
    randomAttrRates: 1 + index / 16,
  })),
);
