/** The groups of attributes in `PlayValuesLO`. Its column `type` names the group, and `moduleId` the list within it. */
export enum AttrType {
  BASE = 'BASE',
  ATTACK = 'ATTACK',
  SPECIA = 'SPECIA',
  ORDER = 'ORDER',
  COMMON = 'COMMON',
  TOTAL = 'TOTAL',
}
