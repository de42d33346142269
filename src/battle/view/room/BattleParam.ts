/** Options that a feature can set for a battle after entering it, before the room starts. */
export class BattleParam {
  /** True if the server has to check the result of a battle computed here. */
  isServerCheck = true;
  isReplayReport = false;
  /** True if the battle is computed at once and then played, instead of running live. */
  isQuickBattle = false;
  /** True if the battle is decided without being shown. */
  ignore = false;
  /** True if the battle runs in the background. */
  isBackOut = false;

  reset(): void {
    Object.assign(this, new BattleParam());
  }
}
