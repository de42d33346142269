import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { CorpsModule } from '../CorpsModule';
import { CorpsScene } from '../hall/CorpsScene';
import { CorpsTrialScene } from './CorpsTrialScene';

/** To the button that challenges the boss of the guild's trial. */
export class CorpsTrialGuide extends GuideScript {
  protected override canBeDone(): unknown {
    return CorpsModule.ins.hasCrops;
  }

  override addStepRun(): void {
    this.bar(UiId.CORPS, CorpsScene);
    this.press(CorpsScene, (scene) => scene.getFunction(UiId.CORPS_TRIAL), CorpsTrialScene);
    this.press(CorpsTrialScene, (scene) => scene.getAttackBtn());
  }
}
