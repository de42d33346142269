import { SingletonM } from '#framework/decorators';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { PetValueConfigLO } from '#tables/pet/PetValueConfigLO';
import { LotteryModule } from '../LotteryModule';
import { LotteryMsg } from '../LotteryMsg';
import { LotteryType } from '../LotteryType';
import type { LotteryPool } from './LotteryPool';
import { SinglePoolMgr } from './SinglePoolMgr';

const TEN_KEY = 'PET_SUMMON_TEN_$_';
/** With this much of what refreshes the companions' offer, the tab has a red point. */
const REFRESH_HOARD = 100;

/** The pool of the companions. */
@SingletonM
export class PetLotteryMgr extends SinglePoolMgr {
  declare static readonly ins: PetLotteryMgr;

  protected override readonly uiId = UiId.PET_SUMMON;
  protected override readonly redId = RedPointId.PET_SUMMON;
  protected override readonly changeEvent = LotteryMsg.PET_LOTTERY_UPDATE;

  override get pool(): LotteryPool {
    return LotteryModule.ins.pool(LotteryType.PET_LOTTERY);
  }

  get isTenLottery(): boolean {
    return this.isSwitchedOn(TEN_KEY);
  }

  changeTenLotteryState(): void {
    this.flipSwitch(TEN_KEY);
  }

  get wishOpen(): boolean {
    const { pool } = this;
    return !!pool.wishbaseLo && pool.unlockNum <= 0 && pool.getWishLos().length > 0;
  }

  protected override isInviting(): boolean {
    return super.isInviting() || (PetValueConfigLO.PET_REFRESH_COST?.parser?.getTotalNum() ?? 0) >= REFRESH_HOARD;
  }
}
