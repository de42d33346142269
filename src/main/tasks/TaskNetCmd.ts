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

/** Reports progress that only the client can count, and draws the rewards of the main line. */
@SingletonM
export class TaskNetCmd extends TaskFacade {
  declare static readonly ins: TaskNetCmd;

  /** Returns false if an earlier report has no reply yet. */
  updateClientTask(eventId: Id, progress: number): boolean {
    return this.netUpdateClientTask(eventId, progress);
  }

  drawTaskReward(taskId: number): void {
    this.drawTrunkReward(taskId, (rewards) => RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS));
  }

  /** Draws a reward that the caller shows. The promise never settles when the server refuses. */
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

  /** Nothing to do, as the reply to the draw has handled it. */
  @PushNetCmd(TaskModuleIdx.PUSH_TRUNK_REWARD)
  pushPushTrunkReward(): void {}

  private drawTrunkReward(taskId: number, show: (rewards: RewardRecord[]) => void): void {
    this.netDrawTaskReward(taskId, (rewards) => {
      show(rewards);
      TaskTrunkModule.ins.onDrawTaskReward(taskId);
    });
  }
}
