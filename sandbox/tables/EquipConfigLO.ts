import { rows } from '#tables/core/TableWriter';
import { EquipConfigLO } from '#tables/EquipConfigLO';
import { EQUIP_SLOTS } from './equipSlots';
import { GEAR_QUALITIES } from './qualities';

export default rows(
  EquipConfigLO,
  EQUIP_SLOTS.flatMap(({ name, icon }, slot) =>
    GEAR_QUALITIES.map((quality) => ({
      id: (slot + 1) * 10 + quality.id,
      name: `${quality.name}${name}`,
      quality: quality.id,
      type: slot + 1,
      icon: `${icon}_${quality.id}`,
    })),
  ),
);
