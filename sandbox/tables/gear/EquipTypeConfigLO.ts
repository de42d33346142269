import { rows } from '#tables/core/TableWriter';
import { EquipTypeConfigLO } from '#tables/gear/EquipTypeConfigLO';
import { EQUIP_SLOTS } from './equipSlots';

export default rows(
  EquipTypeConfigLO,
  EQUIP_SLOTS.map(({ name, icon }, index) => ({
    id: index + 1,
    equipType: index + 1,
    name,
    icon,
    prefix: 'img_common_pzk0',
  })),
);
