import type { Reply } from '#framework/Commands';
import { SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { DailyFacade } from './DailyFacade';
import { DailyModule } from './DailyModule';

function whenPaid(mode: RewardWriteMode, apply: () => void) {
  return ({ code, content }: Reply<RewardRecord[]>): void => {
    if (code !== 0) return;
    RewardModel.ins.writeIn(content, mode);
    apply();
  };
}

@SingletonM
export class DailyNetCmd extends DailyFacade {
  declare static readonly ins: DailyNetCmd;

  getDailyInfo(): void {
    this.netGetDailyInfo(({ code, content }) => {
      if (code === 0) DailyModule.ins.onInit(content);
    });
  }

  drawTaskReward(ids: readonly number[]): void {
    this.netDrawTaskReward(
      ids,
      whenPaid(RewardWriteMode.POP, () => DailyModule.ins.drawDailyTaskReward(ids)),
    );
  }

  drawScoreReward(ids: readonly number[]): void {
    this.netDrawScoreReward(
      ids,
      whenPaid(RewardWriteMode.TIPS, () => DailyModule.ins.drawDailyScoreReward(ids)),
    );
  }

  drawWeekTaskReward(ids: readonly number[]): void {
    this.netDrawWeekTaskReward(
      ids,
      whenPaid(RewardWriteMode.POP, () => DailyModule.ins.drawWeeklyTaskReward(ids)),
    );
  }

  drawWeeklyScoreReward(ids: readonly number[]): void {
    this.netDrawWeeklyScoreReward(
      ids,
      whenPaid(RewardWriteMode.TIPS, () => DailyModule.ins.drawWeeklyScoreReward(ids)),
    );
  }
}
