import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { CavernGlobalSettingLO } from '#tables/cavern/CavernGlobalSettingLO';
import { CavernScene } from './view/CavernScene';

/** To a cell that can be explored. */
export class CavernPlayCellGuide extends GuideScript {
  protected override canBeDone(): unknown {
    return CavernGlobalSettingLO.FamlHrlie_EXPLORE_COSTS?.isEnough() !== false;
  }

  override addStepRun(): void {
    this.viaGameplayList(UiId.CAVERN, CavernScene);
    this.press(CavernScene, (scene) => scene.getCell());
  }
}
