import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { DarkSingleConfigValueLO } from '#tables/darkSingle/DarkSingleConfigValueLO';
import { HideSwordScene } from './view/HideSwordScene';

/** To the button that starts an attempt at the dark dungeon. */
export class DarkSingleAttackGuide extends GuideScript {
  protected override canBeDone(): unknown {
    return DarkSingleConfigValueLO.DARK_SINGLE_COST?.isEnough() !== false;
  }

  override addStepRun(): void {
    this.viaGameplayList(UiId.DARK_SINGLE, HideSwordScene);
    this.press(HideSwordScene, (scene) => scene.getAttackBtn());
  }
}
