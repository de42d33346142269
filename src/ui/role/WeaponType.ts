/** The weapons of roles. Tables use the names. */
export enum WeaponType {
  quan = 0,
  dao = 1,
  jian = 2,
  gun = 3,
  qiang = 4,
}
