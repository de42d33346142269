/** What `FamousBossModule` tells its views. */
export enum FamousBossMsg {
  OnFamousBossStateChange = 'OnFamousBossStateChange',
  /** New dates, or other counts of the day. */
  OnFamousBossInfoChange = 'OnFamousBossInfoChange',
  /** Somebody has gained score. */
  OnFamousBossRecordChange = 'OnFamousBossRecordChange',
  OnFamousBossRankChange = 'OnFamousBossRankChange',
  OnFamousBossEnd = 'OnFamousBossEnd',
  /** The entries on the main scene may have come or gone. */
  OnFamousBossMainBtnShowChange = 'OnFamousBossMainBtnShowChange',
  /** The player has fallen. */
  OnFamousRoleDead = 'OnFamousRoleDead',
  OnFamousRoleRevive = 'OnFamousRoleRevive',
}
