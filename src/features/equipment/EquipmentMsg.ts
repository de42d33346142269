/** What `EquipmentModule` tells its views. */
export enum EquipmentMsg {
  /** A soul was gained, or new login data has replaced them all. */
  EQUIPMENT_GET_CHANGE = 'EQUIPMENT_GET_CHANGE',
  EQUIPMENT_DECOMPOSE_CHANGE = 'EQUIPMENT_DECOMPOSE_CHANGE',
  EQUIPMENT_WASH_CHANGE = 'EQUIPMENT_WASH_CHANGE',
  /** A waiting result was saved or discarded. */
  EQUIPMENT_WASH_SAVE = 'EQUIPMENT_WASH_SAVE',
  /** With the id of the soul in the slot, unless all slots were refined. */
  EQUIPMENT_REFINE_CHANGE = 'EQUIPMENT_REFINE_CHANGE',
  /** With the soul's id. */
  EQUIPMENT_WEAR_CHANGE = 'EQUIPMENT_WEAR_CHANGE',
  EQUIPMENT_BAGPACK_CHANGE = 'EQUIPMENT_BAGPACK_CHANGE',
  EQUIPMENT_HANDBOOK_ACTIVE = 'EQUIPMENT_HANDBOOK_ACTIVE',
  EQUIPMENT_LOCK_CHANGE = 'EQUIPMENT_LOCK_CHANGE',
}
