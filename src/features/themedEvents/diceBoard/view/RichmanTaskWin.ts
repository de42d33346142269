import { component } from '#engine/scene/ClassRegistry';
import type { ActivityTaskParser } from '#features/activity/tasks/ActivityTaskParser';
import { ActivityTaskWin } from '#features/activity/tasks/view/ActivityTaskWin';
import type { TaskRowData } from '#model/claim/TaskRow';

/** The tasks that earn dice, each under its name. */
@component('RichmanTaskWin')
export class RichmanTaskWin extends ActivityTaskWin {
  protected override rowsOf(parser: ActivityTaskParser): TaskRowData[] {
    const { model } = parser;
    const names = model.tasks().map(({ taskId }) => model.getEventLO(taskId)?.name ?? '');
    return super.rowsOf(parser).map((row, index) => ({ ...row, text: names[index] ?? '' }));
  }
}
