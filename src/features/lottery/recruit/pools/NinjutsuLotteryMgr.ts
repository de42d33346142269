// Offered to servers, data and hosts: nothing in the game calls it.

import { SingletonM } from '#framework/decorators';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { LotteryModule } from '../LotteryModule';
import { LotteryMsg } from '../LotteryMsg';
import { LotteryType } from '../LotteryType';
import type { LotteryPool } from './LotteryPool';
import { SinglePoolMgr } from './SinglePoolMgr';

const TEN_KEY = 'NINJUTSU_LOTTERY_TEN_111';
const SKIP_KEY = 'NINJUTSU_LOTTERY_JUMP_011';

/** A pool that the server has and no screen offers. */
@SingletonM
export class NinjutsuLotteryMgr extends SinglePoolMgr {
  declare static readonly ins: NinjutsuLotteryMgr;

  protected override readonly uiId = UiId.NINJUTSU_MODULE_LOTTERY;
  protected override readonly redId = RedPointId.NINJUTSU_LOTTERY;
  protected override readonly changeEvent = LotteryMsg.NINJUTSU_LOTTERY_UPDATE;

  override get pool(): LotteryPool {
    return LotteryModule.ins.pool(LotteryType.NINJUTSU);
  }

  get isTenLottery(): boolean {
    return this.isSwitchedOn(TEN_KEY);
  }

  changeTenLotteryState(): void {
    this.flipSwitch(TEN_KEY);
  }

  get isAniJump(): boolean {
    return this.isSwitchedOn(SKIP_KEY);
  }

  changeAniState(): void {
    this.flipSwitch(SKIP_KEY);
  }
}
