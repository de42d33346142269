import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { EscortChooseWin } from './view/EscortChooseWin';
import { EscortScene } from './view/EscortScene';

/** To the map of the silver carts, and there to the one that the player sends. */
export class EscortGuide extends GuideScript {
  override addStepRun(): void {
    this.homeToMain().when(() => !this.checkOpen(EscortScene));
    this.side(UiId.ESCORT, EscortScene);
    this.press(EscortScene, (scene) => scene.getEscortBtn(), EscortChooseWin);
    this.press(EscortChooseWin, (win) => win.getStartBtn());
  }
}
