import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { canDrawOrBuy } from '../recruit/draws';
import { LotteryEnterScene } from '../recruit/hub/LotteryEnterScene';
import { nextCompanionRow } from './companionCards';
import { PetLotteryView } from './PetLotteryView';

/** Leads to the draw of companions. */
export class PetLotteryGuide extends GuideScript {
  protected override canBeDone(): unknown {
    return canDrawOrBuy(nextCompanionRow());
  }

  override addStepRun(): void {
    this.homeToFree();
    this.lottery(LotteryEnterScene);
    this.tab(LotteryEnterScene, UiId.PET_SUMMON);
    this.press(LotteryEnterScene, (hub) => hub.selectedView(PetLotteryView)?.getLotteryBtn());
  }
}
