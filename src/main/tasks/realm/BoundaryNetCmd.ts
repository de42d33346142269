import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { BoundaryFacade } from './BoundaryFacade';
import { BoundaryModule } from './BoundaryModule';
import { BoundaryMsg } from './BoundaryMsg';

/** Claims the rewards of the realms, and rises to the next. */
@SingletonM
export class BoundaryNetCmd extends BoundaryFacade {
  declare static readonly ins: BoundaryNetCmd;

  receiveRewards(taskId: string): void {
    this.netReceiveRewards(taskId, ({ code, content }) => {
      if (code < 0) return;
      BoundaryModule.ins.upTasksVo([taskId]);
      RewardModel.ins.writeIn(content, RewardWriteMode.TIPS);
    });
  }

  receiveAllTaskReward(taskIds: readonly string[]): void {
    this.netReceiveAllTaskReward(taskIds, ({ code, content }) => {
      if (code < 0) return;
      App.tips.toast('领取成功');
      RewardModel.ins.writeIn(content, RewardWriteMode.TIPS);
      BoundaryModule.ins.upTasksVo(taskIds);
    });
  }

  boundaryUpgrade(onRisen?: () => void): void {
    this.netBoundaryUpgrade(({ code, content }) => {
      if (code < 0) return;
      BoundaryModule.ins.upBoundary();
      if (content?.length) RewardModel.ins.writeIn(content, RewardWriteMode.TIPS);
      onRisen?.();
    });
  }

  dailyDraw(): void {
    this.netDailyDraw(() => this.updateModel(BoundaryMsg.BOUNDARY_DAILY_REWARD));
  }
}
