import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { BodbidHarmaTralAchWin } from './view/BodbidHarmaTralAchWin';
import { BodhidharmaTrialReadyScene } from './view/BodhidharmaTrialReadyScene';

/** To the button that challenges the next wave of the trial. */
export class DharmaBattleGuide extends GuideScript {
  override addStepRun(): void {
    this.side(UiId.BODBIDHARMA_TRAIL, BodhidharmaTrialReadyScene);
    this.press(BodhidharmaTrialReadyScene, (scene) => scene.getBattleBtn());
  }
}

/** To a reward for a first victory that waits. */
export class BodhidharmaTrialRewardGuide extends GuideScript {
  override addStepRun(): void {
    this.side(UiId.BODBIDHARMA_TRAIL, [BodhidharmaTrialReadyScene, BodbidHarmaTralAchWin]);
    this.press(BodhidharmaTrialReadyScene, (scene) => scene.getRewardBtn(), BodbidHarmaTralAchWin);
    this.tab(BodbidHarmaTralAchWin, UiId.BODBIDHARMA_TRAIL_ACH_FIRST);
    this.press(BodbidHarmaTralAchWin, (win) => win.getFirstView()?.getClaimableItemBtn());
  }
}
