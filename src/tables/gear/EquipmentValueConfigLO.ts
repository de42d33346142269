import { constants, Int } from '../core/table';

export const EquipmentValueConfigLO = constants('EquipmentValueConfigLO', {
  /** The lowest quality that can be washed. */
  WASH_QUALITY: Int,
  EQUIP_BACKPACK_VOLUME: Int,
  EQUIP_BACKPACK_ADD_NUM: Int,
});
