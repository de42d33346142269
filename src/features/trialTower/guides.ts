import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { TowerEnterScene } from './view/TowerEnterScene';

/** To the button that challenges the next floor of the trial tower. */
export class TrialTowerBattleGuide extends GuideScript {
  override addStepRun(): void {
    this.viaGameplayList(UiId.TOWER, TowerEnterScene);
    this.press(TowerEnterScene, (scene) => scene.getBattleBtn());
  }
}

/** From the tower back to the task bar. */
export class TrialTowerBattleBackGuide extends GuideScript {
  override addStepRun(): void {
    this.backToTaskBar(TowerEnterScene);
  }
}
