import { SingletonM } from '#framework/decorators';
import { onClaimed } from '#model/reward/onClaimed';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { DailyFacade } from './DailyFacade';
import { DailyModule } from './DailyModule';

/** Claims the rewards of the daily and weekly tasks. */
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
      onClaimed(() => DailyModule.ins.drawDailyTaskReward(ids), RewardWriteMode.POP),
    );
  }

  drawScoreReward(ids: readonly number[]): void {
    this.netDrawScoreReward(
      ids,
      onClaimed(() => DailyModule.ins.drawDailyScoreReward(ids)),
    );
  }

  drawWeekTaskReward(ids: readonly number[]): void {
    this.netDrawWeekTaskReward(
      ids,
      onClaimed(() => DailyModule.ins.drawWeeklyTaskReward(ids), RewardWriteMode.POP),
    );
  }

  drawWeeklyScoreReward(ids: readonly number[]): void {
    this.netDrawWeeklyScoreReward(
      ids,
      onClaimed(() => DailyModule.ins.drawWeeklyScoreReward(ids)),
    );
  }
}
