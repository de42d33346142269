import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { WingMainView } from './view/WingMainView';
import { WingTabWin } from './view/WingTabWin';

/** Raises the wings, in spite of its name. */
export class PetUpgradeGuide extends GuideScript {
  override addStepRun(): void {
    this.viaCultivation(UiId.WING, WingTabWin);
    this.tab(WingTabWin, UiId.WING_MAIN);
    this.press(WingTabWin, (scene) => scene.selectedView(WingMainView)?.getUpgradeBtnGuide());
  }
}
