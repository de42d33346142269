export enum SHBattleMoleType {
  /** One side fights against waves of monsters. */
  _1VN = 0,
  /** Two fighters who stay in place. */
  _1V1 = 1,
  /** Several fighters a side who stay in place. */
  _NVN = 2,
}

/** The rules that depend on the kind of battle. */
export class SHBattleMode {
  battleMoleType = SHBattleMoleType._1VN;
  /** True if units walk to their targets. Otherwise all selectors have unlimited range. */
  canMove = false;
  /** True if skills cost MP. */
  costMp = true;
  /** True if the stronger side has no further advantage. */
  closePowerSuppression = false;

  set(battleMoleType: SHBattleMoleType, canMove: boolean, costMp: boolean, closePowerSuppression: boolean): void {
    this.battleMoleType = battleMoleType;
    this.canMove = canMove;
    this.costMp = costMp;
    this.closePowerSuppression = closePowerSuppression;
  }
}
