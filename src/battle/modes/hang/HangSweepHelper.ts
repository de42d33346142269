import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { PrivilegeType } from '#model/privilege/PrivilegeType';
import type { CostSO } from '#model/reward/CostSO';
import { HangConfigValueLO } from '#tables/hang/HangConfigValueLO';
import { HangModule } from './HangModule';
import { HangNetCmd } from './HangNetCmd';

/** Sweeps give the rewards of some idle hours at once. Some are free each day, and more can be bought. */
@SingletonM
export class HangSweepHelper {
  declare static readonly ins: HangSweepHelper;

  get freeTimes(): number {
    return HangConfigValueLO.FREE_SWEEP_TIMES + granted(PrivilegeType.HANG_FREE_SWEEP);
  }

  get buyTimes(): number {
    return HangConfigValueLO.HANG_BUY_SWEEP_NUM + granted(PrivilegeType.BUY_SWEEP_TIMES);
  }

  get totalSweepCount(): number {
    return this.freeTimes + this.buyTimes;
  }

  getRemainSweepCount(): number {
    return Math.max(0, this.totalSweepCount - HangModule.ins.vo.sweepTimes);
  }

  /** Also counts sweeps that were bought but not used yet. */
  getRemainFreeSweepCount(): number {
    const { sweepTimes, buySweepTimes } = HangModule.ins.vo;
    return Math.max(0, this.freeTimes - (sweepTimes - buySweepTimes));
  }

  /** Price of the next purchase. After the last entry of the table, its price stays. */
  getCost(): CostSO | undefined {
    const prices = HangConfigValueLO.BUY_SWEEP_COST?.list ?? [];
    return prices[HangModule.ins.vo.sweepTimes - this.freeTimes] ?? prices.at(-1);
  }

  checkRed(): boolean {
    const isRed = this.getRemainFreeSweepCount() > 0;
    RedPointMgr.ins.updateRedPoint(RedPointId.HANG_SWEEP_RED, isRed);
    return isRed;
  }

  sweep(): void {
    const net = HangNetCmd.ins;
    if (this.getRemainSweepCount() === 0) App.tips.toast('今日次数已达上限');
    else if (this.getRemainFreeSweepCount() > 0) net.drawSweepReward();
    else if (this.getCost()?.isEnough(true)) net.buySweepTimes(1, () => net.drawSweepReward());
  }
}

function granted(type: PrivilegeType): number {
  const privilege = PrivilegeMgr.get(type);
  return privilege && !privilege.isOverdue() ? privilege.value : 0;
}
