import { rows } from '#tables/core/TableWriter';
import { EquipConfigLO } from '#tables/EquipConfigLO';
import { EQUIP_SLOTS, QUALITY_NAMES } from './equipSlots';

export default rows(
  EquipConfigLO,
  EQUIP_SLOTS.flatMap(({ name, icon }, slot) =>
    QUALITY_NAMES.map((prefix, index) => ({
      id: (slot + 1) * 10 + index + 1,
      name: `${prefix}${name}`,
      quality: index + 1,
      type: slot + 1,
      icon: `${icon}_${index + 1}`,
    })),
  ),
);
