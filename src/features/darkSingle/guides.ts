import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { HideSwordScene } from './view/HideSwordScene';

/** To the button that starts an attempt at the dark dungeon. */
export class DarkSingleAttackGuide extends GuideScript {
  override addStepRun(): void {
    this.viaGameplayList(UiId.DARK_SINGLE, HideSwordScene);
    this.press(HideSwordScene, (scene) => scene.getAttackBtn());
  }
}
