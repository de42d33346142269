import { BattleResult } from '#battle/sim/data/BattleResult';
import { CommonResultConfig } from '#battle/view/results/CommonResultConfig';
import { App } from '#framework/App';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import type { RewardLike } from '#model/cell/RewardCell';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardSO } from '#model/reward/RewardSO';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { DarkSingleDropMgr } from './DarkSingleDropMgr';
import { DarkSingleNetCmd } from './DarkSingleNetCmd';

const LONGEST_WAIT_MS = 8000;

/** A won attempt is settled with the server before its victory is shown. A lost one costs and brings nothing. */
export class DarkSingleResultConfig extends CommonResultConfig {
  override readonly canReplay = false;

  /** The best first, since the row shows only its beginning. Nothing is kept of what has dropped in a lost attempt. */
  override getRewardList(): readonly RewardLike[] {
    if (!this.isWin) return [];
    const qualityOf = (reward: RewardRecord) => new RewardSO(reward).parser?.quality ?? 0;
    return RewardModel.ins
      .mergeReward(DarkSingleDropMgr.ins.cumulativeRewards)
      .sort((a, b) => qualityOf(b) - qualityOf(a));
  }

  protected override openResult(isWin: boolean): void {
    if (isWin) void this.settle();
    else super.openResult(false);
  }

  private async settle(): Promise<void> {
    const settling = DarkSingleNetCmd.ins.finish();
    if (await Promise.race([settling, TimeWaitFor.WaitForMS(LONGEST_WAIT_MS)])) {
      super.openResult(true);
      return;
    }
    App.tips.toast('战斗结果未能确认，请检查网络');
    if (this.reprot) this.reprot.battleResult = BattleResult.DEFEND.name;
    this.closeResult();
    if (!(await settling)) return;
    // The server has agreed after all, only late.
    RewardModel.ins.writeIn(DarkSingleDropMgr.ins.cumulativeRewards, RewardWriteMode.TIPS);
    DarkSingleDropMgr.ins.endAttempt();
    DarkSingleNetCmd.ins.info();
  }
}
