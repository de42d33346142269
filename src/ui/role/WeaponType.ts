/** What a role fights with. Tables name the members. */
export enum WeaponType {
  quan = 0,
  dao = 1,
  jian = 2,
  gun = 3,
  qiang = 4,
}
