import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { TaskModuleIdx as Idx } from '#net/protocol/TaskModuleIdx';
import type { TaskCommands } from './records';

/** The requests of the main line's tasks. */
export class TaskFacade extends BaseNetModule<TaskCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netUpdateClientTask = this.command(
    Idx.COMMAND_UPDATE_CLIENT_TASK,
    ['taskId', 'progress'],
    new RequestLock(),
  );
  readonly netDrawTaskReward = this.command(Idx.DRAW_TASK_REWARD, ['taskId'], new RequestLock());
}
