import { BattleFailScene } from '#battle/view/results/view/BattleFailScene';
import { BattleVictoryScene } from '#battle/view/results/view/BattleVictoryScene';
import type { ResultScene } from '#battle/view/results/view/ResultScene';
import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import type { GuidePanel } from '#main/guides/GuideStepVo';
import { isInReach } from '#main/guides/guideScreen';
import { TowerEnterScene } from './view/TowerEnterScene';

const RESULTS: readonly GuidePanel<ResultScene>[] = [BattleVictoryScene, BattleFailScene];

/** Leads to the button that challenges the next floor of the trial tower. */
export class TrialTowerBattleGuide extends GuideScript {
  override addStepRun(): void {
    this.viaGameplayList(UiId.TOWER, TowerEnterScene);
    this.press(TowerEnterScene, (scene) => scene.getBattleBtn());
  }
}

/** Leads from a battle of the tower to the task bar. A victory that nobody closes would go on to the next floor. */
export class TrialTowerBattleBackGuide extends GuideScript {
  override addStepRun(): void {
    for (const result of RESULTS) {
      const isLeft = () => !this.checkOpen(result);
      const blank = () => (isInReach(result) ? this.getPanel(result)?.getBlankCloseBtn() : null);
      // Without a panel, as the hand has to show while the battle still has the screen.
      this.addSub(() => true, isLeft, null, blank);
    }
    this.backToTaskBar(TowerEnterScene);
  }
}
