import { rows } from '#tables/core/TableWriter';
import { EquipConfigLO } from '#tables/gear/EquipConfigLO';
import { GEAR_QUALITIES } from '../item/qualities';
import { EQUIP_SLOTS } from './equipSlots';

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
