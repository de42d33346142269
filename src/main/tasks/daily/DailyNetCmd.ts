import { SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { DailyFacade } from './DailyFacade';
import { DailyModule } from './DailyModule';

/** Draws the rewards of the daily and weekly tasks. */
@SingletonM
export class DailyNetCmd extends DailyFacade {
  declare static readonly ins: DailyNetCmd;

  getDailyInfo(): void {
    this.netGetDailyInfo((info) => DailyModule.ins.onInit(info));
  }

  drawTaskReward(ids: readonly number[]): void {
    this.netDrawTaskReward(ids, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.POP);
      DailyModule.ins.drawDailyTaskReward(ids);
    });
  }

  drawScoreReward(ids: readonly number[]): void {
    this.netDrawScoreReward(ids, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      DailyModule.ins.drawDailyScoreReward(ids);
    });
  }

  drawWeekTaskReward(ids: readonly number[]): void {
    this.netDrawWeekTaskReward(ids, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.POP);
      DailyModule.ins.drawWeeklyTaskReward(ids);
    });
  }

  drawWeeklyScoreReward(ids: readonly number[]): void {
    this.netDrawWeeklyScoreReward(ids, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      DailyModule.ins.drawWeeklyScoreReward(ids);
    });
  }
}
