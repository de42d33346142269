import { HangModule } from '#battle/modes/hang/HangModule';
import { HangNetCmd } from '#battle/modes/hang/HangNetCmd';
import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { DateUtil } from '#framework/time/DateUtil';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardSO } from '#model/reward/RewardSO';
import { HangConfigValueLO } from '#tables/hang/HangConfigValueLO';
import { OfflineIdleRewardWin } from './income/OfflineIdleRewardWin';

/** What the time away has brought, and the way into the battle against the boss. */
@SingletonM
export class HangMgr {
  declare static readonly ins: HangMgr;

  /** In ms. */
  get offlineTime(): number {
    return HangModule.ins.vo.offlineIdleMinute * DateUtil.ONE_MINUE;
  }

  get canGetOfflineReward(): RewardRecord[] {
    return RewardModel.ins.mergeReward(HangModule.ins.vo.offlineRewards);
  }

  /** What an hour away brings. */
  async getAvgOfflineIdleReward(): Promise<RewardSO[]> {
    const records = await HangNetCmd.ins.viewAvgOfflineIdleReward();
    return records.map(({ type, code, amount }) => {
      const reward = new RewardSO();
      reward.reset(type, code, amount);
      return reward;
    });
  }

  /** `onDone` runs when the window shows, or at once after a short absence. */
  openOfflineIdleReward(onDone: () => void): void {
    if (this.offlineTime > HangConfigValueLO.MINI_OFFLINE_IDLE_MINUTE * DateUtil.ONE_MINUE)
      OfflineIdleRewardWin.openUI(onDone);
    else onDone();
  }

  attack(): void {
    if (HangModule.ins.checkIsAllAttack()) App.tips.toast('已通关全部关卡');
    else HangNetCmd.ins.attack();
  }
}
