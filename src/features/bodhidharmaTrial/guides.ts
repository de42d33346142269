import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { DharmaModule } from './DharmaModule';
import { DharmaMsg } from './DharmaMsg';
import { BodbidHarmaTralAchWin } from './view/BodbidHarmaTralAchWin';
import { BodhidharmaTrialReadyScene } from './view/BodhidharmaTrialReadyScene';

/** To the button that challenges the next wave of the trial. */
export class DharmaBattleGuide extends GuideScript {
  override addStepRun(): void {
    this.homeToMain().when(() => !this.checkOpen(BodhidharmaTrialReadyScene));
    this.side(UiId.BODBIDHARMA_TRAIL, BodhidharmaTrialReadyScene);
    this.press(BodhidharmaTrialReadyScene, (scene) => scene.getBattleBtn());
  }

  override registerEvent(): void {
    this.reportOn(DharmaModule.ins, DharmaMsg.DHARMA_ATTACK_START);
  }
}

/** To a reward for a first victory that waits. */
export class BodhidharmaTrialRewardGuide extends GuideScript {
  override addStepRun(): void {
    const onTheWay = [BodhidharmaTrialReadyScene, BodbidHarmaTralAchWin];
    this.homeToMain().when(() => !this.checkOpenOrList(onTheWay));
    this.side(UiId.BODBIDHARMA_TRAIL, onTheWay);
    this.press(BodhidharmaTrialReadyScene, (scene) => scene.getRewardBtn(), BodbidHarmaTralAchWin);
    this.tab(BodbidHarmaTralAchWin, UiId.BODBIDHARMA_TRAIL_ACH_FIRST);
    this.press(BodbidHarmaTralAchWin, (win) => win.getFirstView()?.getClaimableItemBtn());
  }
}
