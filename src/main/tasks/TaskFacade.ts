import { BaseNetModule } from '#framework/BaseNetModule';
import type { NetCallback } from '#framework/NetSender';
import { TaskModuleIdx } from '#net/protocol/TaskModuleIdx';

export class TaskFacade extends BaseNetModule {
  static override readonly moduleId = TaskModuleIdx.MODULE;

  /** `taskId` is the id of the event. */
  netUpdateClientTask(taskId: number | string, progress: number, callback?: NetCallback): void {
    this.request(TaskModuleIdx.COMMAND_UPDATE_CLIENT_TASK, { taskId, progress }, callback);
  }

  /** `taskId` is a row of the main line. */
  netDrawTaskReward(taskId: number, callback?: NetCallback): void {
    this.request(TaskModuleIdx.DRAW_TASK_REWARD, { taskId }, callback);
  }
}
