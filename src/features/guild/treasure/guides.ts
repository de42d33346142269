import { UiId } from '#framework/UiId';
import { GuildGuide } from '../guides';
import { CorpsBargainEnterScene } from './CorpsBargainEnterScene';

/** To the button that haggles for the guild's treasure. */
export class CorpsBargainDickerGuide extends GuildGuide {
  override addStepRun(): void {
    this.building(UiId.CORPS_TREASURE, CorpsBargainEnterScene);
    this.press(CorpsBargainEnterScene, (scene) => scene.getDickerBtn());
  }
}
