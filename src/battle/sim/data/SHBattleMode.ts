export enum SHBattleMoleType {
  /** One side meets waves of monsters. */
  _1VN = 0,
  /** Two fighters in place. */
  _1V1 = 1,
  /** Several fighters a side in place. */
  _NVN = 2,
}

/** The rules that differ from one kind of battle to the next. */
export class SHBattleMode {
  battleMoleType = SHBattleMoleType._1VN;
  /** Units walk to their targets. Otherwise every selector reaches everywhere. */
  canMove = false;
  /** Skills cost MP. */
  costMp = true;
  /** The stronger side has no further advantage. */
  closePowerSuppression = false;

  set(battleMoleType: SHBattleMoleType, canMove: boolean, costMp: boolean, closePowerSuppression: boolean): void {
    this.battleMoleType = battleMoleType;
    this.canMove = canMove;
    this.costMp = costMp;
    this.closePowerSuppression = closePowerSuppression;
  }
}
