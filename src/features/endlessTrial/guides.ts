import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { DemonTowerEnterScene } from './view/DemonTowerEnterScene';

/** To the button that challenges the next tier of the endless trial. */
export class EndlessGuide extends GuideScript {
  override addStepRun(): void {
    this.viaGameplayList(UiId.ENDLESS, DemonTowerEnterScene);
    this.press(DemonTowerEnterScene, (scene) => scene.getBattleBtn());
  }
}

/** From the trial back to the task bar. */
export class EndlessBackGuide extends GuideScript {
  override addStepRun(): void {
    this.backToTaskBar(DemonTowerEnterScene);
  }
}
