import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { canDrawOrBuy, drawsSingly } from '../recruit/draws';
import { SINGLE_DRAW } from '../recruit/guides';
import { LotteryEnterScene } from '../recruit/hub/LotteryEnterScene';
import { ZhaoshiLotteryMgr } from '../recruit/pools/ZhaoshiLotteryMgr';
import { ZhaoshiLotteryView } from './ZhaoshiLotteryView';

/** Parameter: the UI id of the tab, and the flag for one draw or ten. */
export class MartialArtsZhaoshiLotteryGuide extends GuideScript {
  protected override canBeDone(): unknown {
    return canDrawOrBuy(ZhaoshiLotteryMgr.ins.pool.nextRow(this.isMany));
  }

  override addStepRun(): void {
    const [uiId = UiId.ZHAOSHI_MODULE_LOTTERY] = this.params;
    const moves = (hub: LotteryEnterScene) => hub.selectedView(ZhaoshiLotteryView);
    const isSwitched = () => ZhaoshiLotteryMgr.ins.isTenLottery === this.isMany;
    this.homeToFree().when(() => !this.checkOpen(LotteryEnterScene));
    this.lottery(LotteryEnterScene);
    this.tab(LotteryEnterScene, uiId);
    this.press(LotteryEnterScene, (hub) => moves(hub)?.getTenBtn(), isSwitched);
    this.press(LotteryEnterScene, (hub) => moves(hub)?.getLotteryBtn());
  }

  private get isMany(): boolean {
    const { pool } = ZhaoshiLotteryMgr.ins;
    return this.params[1] !== SINGLE_DRAW && !drawsSingly(pool.nextRow(true), pool.nextRow());
  }
}
