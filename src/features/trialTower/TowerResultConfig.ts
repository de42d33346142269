import { CommonResultConfig } from '#battle/view/results/CommonResultConfig';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { TowerLevelConfigLO } from '#tables/tower/TowerLevelConfigLO';
import { LayerType } from '#ui/layers/LayerType';
import { type Floor, nextLevelLo } from './floors';
import { TowerModule } from './TowerModule';
import { TowerNetCmd } from './TowerNetCmd';

/** From a victory the climb goes on, past the box of the floor, once the server has confirmed it. */
export class TowerResultConfig extends CommonResultConfig {
  override isCanNext(answer: (canGoOn: boolean) => void): void {
    const { won } = this;
    const next = won && nextLevelLo(won);
    const mayGoOn = ConditionMgr.checkCondition(this.battleSettingLO?.autoAttackId);
    // The player has to choose a new difficulty.
    if (!mayGoOn || !next || next.difficulty !== won.difficulty) answer(false);
    else if (TowerModule.ins.hasClosedBox(won)) {
      answer(false);
      TowerNetCmd.ins.dDrawNodeReward(won.id, (rewards) => {
        RewardListScene.openTipsNow(rewards, { layer: LayerType.BATTLE_UP });
        answer(true);
      });
    } else answer(true);
  }

  override attackNext(): void {
    const next = this.won && nextLevelLo(this.won);
    RewardListScene.closeUI();
    if (next) TowerNetCmd.ins.attack(next.id);
  }

  private get won(): Floor | undefined {
    return TowerLevelConfigLO.get(this.moduleObj?.levelId ?? 0);
  }
}
