import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { TaskModuleIdx } from '#net/protocol/TaskModuleIdx';
import type { TaskEventRecord } from './records';
import { TaskFacade } from './TaskFacade';
import { TaskModule } from './TaskModule';
import { TaskTrunkModule } from './trunk/TaskTrunkModule';

/** Reports what only the client can count, and claims the main line's rewards. */
@SingletonM
export class TaskNetCmd extends TaskFacade {
  declare static readonly ins: TaskNetCmd;

  /** False: an earlier report is still on its way. */
  updateClientTask(eventId: Id, progress: number): boolean {
    return this.netUpdateClientTask(eventId, progress);
  }

  drawTaskReward(taskId: number): void {
    this.drawTrunkReward(taskId, (rewards) => RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS));
  }

  /** The caller shows the rewards. After a refusal it never settles. */
  drawTaskRewardPromise(taskId: number): Promise<RewardRecord[]> {
    return new Promise((resolve) => this.drawTrunkReward(taskId, resolve));
  }

  @PushNetCmd(TaskModuleIdx.PUSH_ACCEPT_TASK)
  pushAcceptTask(record: TaskEventRecord): void {
    TaskModule.ins.acceptTaskPush(record);
  }

  @PushNetCmd(TaskModuleIdx.PUSH_UPDATE_TASK)
  pushUpdateTasks(records: TaskEventRecord[]): void {
    TaskModule.ins.updateTaskPush(records);
  }

  /** The reply of the draw has told everything. */
  @PushNetCmd(TaskModuleIdx.PUSH_TRUNK_REWARD)
  pushPushTrunkReward(): void {}

  private drawTrunkReward(taskId: number, show: (rewards: RewardRecord[]) => void): void {
    this.netDrawTaskReward(taskId, (rewards) => {
      show(rewards);
      TaskTrunkModule.ins.onDrawTaskReward(taskId);
    });
  }
}
