import { CommonResultConfig } from '#battle/view/results/CommonResultConfig';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { LayerType } from '#ui/layers/LayerType';
import { floorAfter } from './floors';
import { TowerModule } from './TowerModule';
import { TowerNetCmd } from './TowerNetCmd';

/** From a victory the climb goes on, past the box of the floor. The model still has that floor as the current one. */
export class TowerResultConfig extends CommonResultConfig {
  override isCanNext(answer: (canGoOn: boolean) => void): void {
    const won = TowerModule.ins.current;
    const next = won && floorAfter(won);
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
    const won = TowerModule.ins.current;
    const next = won && floorAfter(won);
    RewardListScene.closeUI();
    if (next) TowerNetCmd.ins.attack(next.id);
  }
}
