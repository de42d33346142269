/** What a rank may be allowed to do; `CorpsJobLimitLO` says which has what. */
export enum CorpsPermissionType {
  APPROVE_APPLY = 'APPROVE_APPLY',
  NOTICE = 'NOTICE',
  GUARD = 'GUARD',
  MODIFY_APPLY_LEVEL = 'MODIFY_APPLY_LEVEL',
  MODIFY_AUTO_APPLY = 'MODIFY_AUTO_APPLY',
  CORPS_FORTRESS_UPDATE_DEF = 'CORPS_FORTRESS_UPDATE_DEF',
}
