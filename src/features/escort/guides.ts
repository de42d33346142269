import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { EscortScene } from './view/EscortScene';

/** To the map of the silver carts. */
export class EscortGuide extends GuideScript {
  override addStepRun(): void {
    this.homeToMain().when(() => !this.checkOpen(EscortScene));
    this.side(UiId.ESCORT, EscortScene);
  }
}
