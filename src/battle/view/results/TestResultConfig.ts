import { BaseBattleResultConfig } from './BaseBattleResultConfig';
import { BattleSpineResultWin } from './view/BattleSpineResultWin';

/** The result of replays, and of battles whose kind has none of its own. */
export class TestResultConfig extends BaseBattleResultConfig {
  protected override openResult(): void {
    BattleSpineResultWin.openUI(this);
  }
}
