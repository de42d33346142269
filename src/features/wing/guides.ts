import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { WingMainView } from './view/WingMainView';
import { WingTabWin } from './view/WingTabWin';
import { WingModule } from './WingModule';
import { WingState } from './WingState';

/** Raises the wings, in spite of its name. */
export class PetUpgradeGuide extends GuideScript {
  protected override canBeDone(): unknown {
    const wing = WingModule.ins;
    if (wing.checkState() === WingState.LEVEL_UP) return wing.getWingCaSo()?.isEnough() !== false;
    return wing.checkStageUp();
  }

  override addStepRun(): void {
    this.viaCultivation(UiId.WING, WingTabWin);
    this.tab(WingTabWin, UiId.WING_MAIN);
    this.press(WingTabWin, (scene) => scene.selectedView(WingMainView)?.getUpgradeBtnGuide());
  }
}
