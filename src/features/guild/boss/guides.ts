import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { CorpsScene } from '../hall/CorpsScene';
import { CorpsBossEnterScene } from './CorpsBossEnterScene';
import { CorpsBossModule } from './CorpsBossModule';

/** To the button that challenges the guild's boss. */
export class CorpsBossGuide extends GuideScript {
  protected override canBeDone(): unknown {
    return CorpsBossModule.ins.checkIsOpen();
  }

  override addStepRun(): void {
    this.bar(UiId.CORPS, CorpsScene);
    this.press(CorpsScene, (scene) => scene.getFunction(UiId.CORPS_BOSS), CorpsBossEnterScene);
    this.press(CorpsBossEnterScene, (scene) => scene.getAttackBtn());
  }
}
