import { BaseBattleResultConfig } from './BaseBattleResultConfig';
import { BattleFailScene } from './view/BattleFailScene';
import { BattleVictoryScene } from './view/BattleVictoryScene';

/** Victory with its rewards, or defeat with the ways to grow. */
export class CommonResultConfig extends BaseBattleResultConfig {
  protected override openResult(isWin: boolean): void {
    if (isWin) BattleVictoryScene.openUI(this);
    else BattleFailScene.openUI(this);
  }
}
