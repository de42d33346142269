import { BaseBattleResultConfig } from './BaseBattleResultConfig';
import { BattleFailScene } from './view/BattleFailScene';
import { BattleVictoryScene } from './view/BattleVictoryScene';

/** Shows a victory with its rewards, or a defeat with advice on how to get stronger. */
export class CommonResultConfig extends BaseBattleResultConfig {
  protected override openResult(isWin: boolean): void {
    if (isWin) BattleVictoryScene.openUI(this);
    else BattleFailScene.openUI(this);
  }
}
