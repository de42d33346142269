import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { CavernScene } from './view/CavernScene';

/** To a cell that can be explored. */
export class CavernPlayCellGuide extends GuideScript {
  override addStepRun(): void {
    this.viaGameplayList(UiId.CAVERN, CavernScene);
    this.press(CavernScene, (scene) => scene.getCell());
  }
}
