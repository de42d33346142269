/** How the attributes of `PlayValuesLO` are grouped: its `type`, and as `moduleId` the list that one belongs to. */
export enum AttrType {
  BASE = 'BASE',
  ATTACK = 'ATTACK',
  SPECIA = 'SPECIA',
  ORDER = 'ORDER',
  COMMON = 'COMMON',
  TOTAL = 'TOTAL',
}
