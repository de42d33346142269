/** What a feature may say about the battle that it has just entered, before the room starts. */
export class BattleParam {
  /** The result of a battle that was fought here goes to the server. */
  isServerCheck = true;
  isReplayReport = false;
  /** Computed at once and then played, instead of fought live. */
  isQuickBattle = false;
  /** Decided without being shown. */
  ignore = false;
  /** Runs in the background. */
  isBackOut = false;

  reset(): void {
    Object.assign(this, new BattleParam());
  }
}
