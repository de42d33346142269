import { BaseBattleResultConfig } from './BaseBattleResultConfig';
import { BattleSpineResultWin } from './view/BattleSpineResultWin';

/** The end of replays, and of battles whose kind has no result of its own. */
export class TestResultConfig extends BaseBattleResultConfig {
  protected override openResult(): void {
    BattleSpineResultWin.openUI(this);
  }
}
