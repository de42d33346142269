import { ActivityTaskModel } from '#features/activity/tasks/ActivityTaskModel';
import type { TaskId } from '#main/tasks/records';
import type { TableRow } from '#tables/core/TableRow';
import { ActivityDayTaskRewardConfigLO } from '#tables/lottery/ActivityDayTaskRewardConfigLO';

type DayTaskRow = TableRow<typeof ActivityDayTaskRewardConfigLO>;

/** The tasks of one activity, by its days. A task's id is that of its row of `ActivityDayTaskRewardConfigLO`. */
export class ActivityDayTaskModel extends ActivityTaskModel {
  override get los(): readonly DayTaskRow[] {
    return ActivityDayTaskRewardConfigLO.getMulti(['activityId'], [this.parser.activityId]);
  }

  override baseLo(id: TaskId): DayTaskRow | undefined {
    return ActivityDayTaskRewardConfigLO.get(id);
  }

  getDays(): number[] {
    return [...new Set(this.los.map(({ day }) => day))];
  }

  tasksByDay(day: number) {
    return this.tasks().filter(({ id }) => this.baseLo(id)?.day === day);
  }

  /** A task that is finished ahead of its day can't be looked at yet, and lights nothing. */
  checkDayBtnRed(day: number): boolean {
    return day <= this.parser.getOpenDay() && this.los.some((row) => row.day === day && this.checkDraw(row.id));
  }

  override hasReward(): boolean {
    return this.getDays().some((day) => this.checkDayBtnRed(day));
  }
}
