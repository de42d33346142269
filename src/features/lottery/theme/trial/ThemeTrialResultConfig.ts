import { BaseBattleResultConfig } from '#battle/view/results/BaseBattleResultConfig';
import { ThemeTrialResultWin } from './view/ThemeTrialResultWin';

/** A trial is neither won nor lost: it ends with its damage. */
export class ThemeTrialResultConfig extends BaseBattleResultConfig {
  protected override openResult(): void {
    ThemeTrialResultWin.openUI(this);
  }
}
