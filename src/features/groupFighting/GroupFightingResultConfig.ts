import { BaseBattleResultConfig } from '#battle/view/results/BaseBattleResultConfig';
import type { FightingAddition } from './GroupFightingModule';
import { GroupFightingVictoryUpStageScene } from './view/GroupFightingVictoryUpStageScene';

/** The end of a watched battle: what it has made of the stage. */
export class GroupFightingResultConfig extends BaseBattleResultConfig {
  declare aditionData: FightingAddition | null;

  protected override openResult(): void {
    GroupFightingVictoryUpStageScene.openUI(this);
  }
}

/** The promotion that a series of quick battles has brought. */
export class QuickFightingResultConfig extends GroupFightingResultConfig {
  override readonly canReplay = false;

  constructor(addition: FightingAddition) {
    super();
    this.aditionData = addition;
  }

  override get isWin(): boolean {
    return true;
  }
}
