import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { HideSwordScene } from './view/HideSwordScene';

export class DarkSingleAttackGuide extends GuideScript {
  override addStepRun(): void {
    this.viaGameplayList(UiId.DARK_SINGLE, HideSwordScene);
    this.press(HideSwordScene, (scene) => scene.getAttackBtn());
  }
}
