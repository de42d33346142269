import { ActivityTaskParser } from '#features/activity/tasks/ActivityTaskParser';
import { TaskType } from '#main/tasks/TaskType';
import { ActivityDayTaskModel } from './ActivityDayTaskModel';

/** An activity whose tasks open day by day. */
export class ActivityDayTaskParser extends ActivityTaskParser {
  declare readonly model: ActivityDayTaskModel;

  override zeroUpdate(): void {
    this.upDateRed();
  }

  protected override createModel(): ActivityDayTaskModel {
    return new ActivityDayTaskModel(this, TaskType.ACTIVITY_DAY_TASK);
  }
}
