export enum EquipOperateType {
  WEAR = 0,
  DECOMPOSE = 1,
  WEAR_REPLACE = 2,
  DECOMPOSE_REPLACE = 3,
}
