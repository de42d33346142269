import { values } from '#tables/core/TableWriter';
import { EquipmentValueConfigLO } from '#tables/gear/EquipmentValueConfigLO';

export default values(EquipmentValueConfigLO, {
  WASH_QUALITY: 3,
  EQUIP_BACKPACK_VOLUME: 60,
  EQUIP_BACKPACK_ADD_NUM: 10,
});
