import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { canDrawOrBuy } from './draws';
import { LotteryEnterScene } from './hub/LotteryEnterScene';
import { MartialArtsLotteryEnterView } from './hub/MartialArtsLotteryEnterView';
import { LotteryModule } from './LotteryModule';
import { LotteryType } from './LotteryType';
import { HeroPermanentLotteryView } from './permanent/HeroPermanentLotteryView';

/** The flag of a guide's parameter that asks for one draw; any other asks for many. */
export const SINGLE_DRAW = '1';

/** Parameter: the UI id of the inner tab, and the flag. */
export class MartialArtsLotteryGuide extends GuideScript {
  protected override canBeDone(): unknown {
    const pool = LotteryModule.ins.pool(LotteryType.MARTIAL_ARTS);
    const [uiId, flag] = this.params;
    return (
      uiId !== UiId.HERO_NORMAL_LOTTERY || canDrawOrBuy(flag === SINGLE_DRAW ? pool.nextRow() : pool.manyLotteryLo)
    );
  }

  override addStepRun(): void {
    const [uiId = '', flag] = this.params;
    const arts = (hub: LotteryEnterScene) => hub.selectedView(MartialArtsLotteryEnterView);
    this.homeToFree();
    this.lottery(LotteryEnterScene);
    this.tab(LotteryEnterScene, UiId.MARTIAL_ARTS_LOTTERY_ENTER);
    this.press(
      LotteryEnterScene,
      (hub) => arts(hub)?.getTabBtn(uiId),
      this.holds(LotteryEnterScene, (hub) => arts(hub)?.checkSelectView(uiId)),
    );
    this.press(LotteryEnterScene, (hub) => {
      const tab = arts(hub)?.getView(uiId);
      return flag === SINGLE_DRAW ? tab?.getSingleBtn() : tab?.getTenBtn();
    });
  }

  override registerEvent(): void {
    HeroPermanentLotteryView.fetchAhead();
  }
}

/** Out of the draws and back to the task bar. */
export class MartialArtsLotteryBackGuide extends GuideScript {
  override addStepRun(): void {
    // The task is done when the reply comes; the hand doesn't lead away from the suspense that follows.
    const closeBtn = (hub: LotteryEnterScene) => (hub.isDrawing ? undefined : hub.getCloseBtn());
    this.press(LotteryEnterScene, closeBtn, () => !this.checkOpen(LotteryEnterScene)).when(() => true);
    this.backToTaskBar();
  }
}
