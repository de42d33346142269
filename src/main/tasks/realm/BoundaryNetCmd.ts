import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { BoundaryFacade } from './BoundaryFacade';
import { BoundaryModule } from './BoundaryModule';
import { BoundaryMsg } from './BoundaryMsg';

/** Draws the rewards of the realm's tasks, and raises the realm. */
@SingletonM
export class BoundaryNetCmd extends BoundaryFacade {
  declare static readonly ins: BoundaryNetCmd;

  receiveRewards(taskId: string): void {
    this.netReceiveRewards(taskId, (rewards) => {
      BoundaryModule.ins.upTasksVo([taskId]);
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    });
  }

  receiveAllTaskReward(taskIds: readonly string[]): void {
    this.netReceiveAllTaskReward(taskIds, (rewards) => {
      App.tips.toast('领取成功');
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      BoundaryModule.ins.upTasksVo(taskIds);
    });
  }

  boundaryUpgrade(onRisen?: () => void): void {
    this.netBoundaryUpgrade((rewards) => {
      BoundaryModule.ins.upBoundary();
      if (rewards?.length) RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      onRisen?.();
    });
  }

  dailyDraw(): void {
    this.netDailyDraw(() => this.updateModel(BoundaryMsg.BOUNDARY_DAILY_REWARD));
  }
}
