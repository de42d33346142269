import { App } from '#framework/App';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import type { TaskBaseModel } from '#main/tasks/TaskBaseModel';
import { taskRowOf } from '#main/tasks/taskRow';
import type { TaskRowData } from '#model/claim/TaskRow';
import { ActivityNetCmd } from '../ActivityNetCmd';
import type { ActivityTaskParser } from './ActivityTaskParser';

/** Closes the storage box and what `leave` closes, and leads to where a task is done. */
export function goToTask(model: TaskBaseModel, eventId: number, leave?: () => void): void {
  const way = model.getEventLO(eventId)?.openFun;
  if (!way) {
    App.tips.toast('配置找不到');
    return;
  }
  if (way.isOpen) {
    // The box closes first, because the way may lead into another one.
    StorageBoxMgr.closeBox(true);
    leave?.();
  }
  way.exe();
}

/** The tasks of an activity for a list of `TaskRow`s. `leave` closes the list's window when the player goes to one. */
export function activityTaskRows(
  { model, activityId }: ActivityTaskParser,
  leave?: () => void,
  tasks = model.tasks(),
): TaskRowData[] {
  return tasks.map(({ id, taskId: eventId, rewards }) => ({
    ...taskRowOf(model, id, eventId),
    rewards: rewards?.list,
    onClaim: () => ActivityNetCmd.ins.drawTaskRewardVo(activityId, `${id}`),
    onGo: () => goToTask(model, eventId, leave),
  }));
}
