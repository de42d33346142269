import { BaseBattleResultConfig } from './BaseBattleResultConfig';

/** The end of replays, and of battles whose kind has no result of its own. */
export class TestResultConfig extends BaseBattleResultConfig {
  protected override openResult(): void {
    this.closeResult();
  }
}
