import { rows } from '#tables/core/TableWriter';
import { EquipConfigLO } from '#tables/gear/EquipConfigLO';
import { EQUIP_SLOTS, equipIdOf } from './equipSlots';

export default rows(
  EquipConfigLO,
  EQUIP_SLOTS.flatMap(({ names, icons }, slot) =>
    names.map((name, index) => ({
      id: equipIdOf(slot + 1, index + 1),
      name,
      quality: index + 1,
      type: slot + 1,
      icon: icons[index],
    })),
  ),
);
