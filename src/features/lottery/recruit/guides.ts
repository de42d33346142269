import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { canDrawOrBuy, drawsSingly } from './draws';
import { LotteryEnterScene } from './hub/LotteryEnterScene';
import { MartialArtsLotteryEnterView } from './hub/MartialArtsLotteryEnterView';
import { LotteryModule } from './LotteryModule';
import { LotteryType } from './LotteryType';
import { HeroPermanentLotteryView } from './permanent/HeroPermanentLotteryView';
import type { LotteryPool } from './pools/LotteryPool';

/** The flag of a guide's parameter that asks for one draw; any other asks for many. */
export const SINGLE_DRAW = '1';

/** Parameter: the UI id of the inner tab, and the flag. */
export class MartialArtsLotteryGuide extends GuideScript {
  protected override canBeDone(): unknown {
    return !this.isOfTower || canDrawOrBuy(this.isSingle ? this.pool.nextRow() : this.pool.manyLotteryLo);
  }

  override addStepRun(): void {
    const [uiId = ''] = this.params;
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
      return this.isSingle ? tab?.getSingleBtn() : tab?.getTenBtn();
    });
  }

  override registerEvent(): void {
    HeroPermanentLotteryView.fetchAhead();
  }

  private get pool(): LotteryPool {
    return LotteryModule.ins.pool(LotteryType.MARTIAL_ARTS);
  }

  private get isOfTower(): boolean {
    return this.params[0] === UiId.HERO_NORMAL_LOTTERY;
  }

  private get isSingle(): boolean {
    const { pool } = this;
    return this.params[1] === SINGLE_DRAW || (this.isOfTower && drawsSingly(pool.manyLotteryLo, pool.nextRow()));
  }
}

/** Leads out of the draws and back to the task bar. */
export class MartialArtsLotteryBackGuide extends GuideScript {
  override addStepRun(): void {
    // The task is done when the reply comes; the hand doesn't lead away from the suspense that follows.
    const closeBtn = (hub: LotteryEnterScene) => (hub.isDrawing ? undefined : hub.getCloseBtn());
    this.press(LotteryEnterScene, closeBtn, () => !this.checkOpen(LotteryEnterScene)).when(() => true);
    this.backToTaskBar();
  }
}
