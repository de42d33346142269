import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { CorpsModule } from '../CorpsModule';
import { CorpsScene } from '../hall/CorpsScene';
import { CorpsBossEnterScene } from './CorpsBossEnterScene';

/** To the button that challenges the guild's boss. */
export class CorpsBossGuide extends GuideScript {
  protected override canBeDone(): unknown {
    return CorpsModule.ins.hasCrops;
  }

  override addStepRun(): void {
    this.bar(UiId.CORPS, CorpsScene);
    this.press(CorpsScene, (scene) => scene.getFunction(UiId.CORPS_BOSS), CorpsBossEnterScene);
    this.press(CorpsBossEnterScene, (scene) => scene.getAttackBtn());
  }
}
