/** What `FamousBossModule` tells its views. */
export enum FamousBossMsg {
  OnFamousBossStateChange = 'OnFamousBossStateChange',
  /** The dates or the counts of the day have changed. */
  OnFamousBossInfoChange = 'OnFamousBossInfoChange',
  /** A player has gained score. */
  OnFamousBossRecordChange = 'OnFamousBossRecordChange',
  OnFamousBossRankChange = 'OnFamousBossRankChange',
  OnFamousBossEnd = 'OnFamousBossEnd',
  /** The entries on the main scene may have come or gone. */
  OnFamousBossMainBtnShowChange = 'OnFamousBossMainBtnShowChange',
  /** The player has fallen. */
  OnFamousRoleDead = 'OnFamousRoleDead',
  OnFamousRoleRevive = 'OnFamousRoleRevive',
}
