import { SingletonM } from '#framework/decorators';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { LotteryModule } from '../LotteryModule';
import { LotteryMsg } from '../LotteryMsg';
import { LotteryType } from '../LotteryType';
import type { LotteryPool } from './LotteryPool';
import { SinglePoolMgr } from './SinglePoolMgr';

const TEN_KEY = 'ZHAOSHI_LOTTERY_TEN_111';

/** The pool of the moves. */
@SingletonM
export class ZhaoshiLotteryMgr extends SinglePoolMgr {
  declare static readonly ins: ZhaoshiLotteryMgr;

  protected override readonly uiId = UiId.ZHAOSHI_MODULE_LOTTERY;
  protected override readonly redId = RedPointId.ZHAOSHI_MODULE_LOTTERY;
  protected override readonly changeEvent = LotteryMsg.ZHAOSHI_LOTTERY_UPDATE;

  override get pool(): LotteryPool {
    return LotteryModule.ins.pool(LotteryType.ZHAO_SHI);
  }

  get isTenLottery(): boolean {
    return this.isSwitchedOn(TEN_KEY);
  }

  changeTenLotteryState(): void {
    this.flipSwitch(TEN_KEY);
  }
}
