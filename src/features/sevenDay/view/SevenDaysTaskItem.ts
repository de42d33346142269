import { component } from '#engine/scene/ClassRegistry';
import { goToTask } from '#features/activity/tasks/activityTaskRows';
import { taskRowOf } from '#main/tasks/taskRow';
import { TaskRow, type TaskRowData } from '#model/claim/TaskRow';
import { bind } from '#ui/layout/bind';
import type { SevenDayModel, SevenDayTask } from '../SevenDayModel';
import { SevenDayNetCmd } from '../SevenDayNetCmd';

/** One task, as wide as the tab. */
@component('SevenDaysTaskItem')
export class SevenDaysTaskItem extends bind(TaskRow, {}, { w: 640 }) {}

/** The tasks of one tab, those to be claimed first. Claiming one claims all of them that wait. */
export function taskRowsOf(model: SevenDayModel, tasks: readonly SevenDayTask[]): TaskRowData[] {
  const placeOf = ({ id }: SevenDayTask) => Number(model.hasDraw(id)) - Number(model.checkDraw(id));
  const onClaim = () => {
    const waiting = tasks.map(({ id }) => id).filter((id) => model.checkDraw(id));
    if (waiting.length > 0) SevenDayNetCmd.ins.drawTasksReward(waiting, model.parser.activityId);
  };
  return [...tasks]
    .sort((a, b) => placeOf(a) - placeOf(b) || a.sort - b.sort)
    .map(({ id, rewards }) => ({
      ...taskRowOf(model, id, id),
      rewards: rewards?.list,
      onClaim,
      onGo: () => goToTask(model, id),
    }));
}
