import type { TaskEventRecord, TaskId, TaskInfo, TaskInfos } from '#main/tasks/records';
import { TaskBaseModel } from '#main/tasks/TaskBaseModel';
import { TaskState } from '#main/tasks/TaskState';
import { TaskType } from '#main/tasks/TaskType';
import { ActivityTaskRewardConfigLO } from '#tables/activity/ActivityTaskRewardConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import type { ActivityTaskParser } from './ActivityTaskParser';

export type ActivityTaskRow = TableRow<typeof ActivityTaskRewardConfigLO>;

const placeOf = ({ finish, draw }: TaskInfo): number => (draw ? 2 : Number(!finish));

/** The tasks of one activity. A task's id is that of its row of `ActivityTaskRewardConfigLO`. */
export class ActivityTaskModel extends TaskBaseModel {
  constructor(
    readonly parser: ActivityTaskParser,
    type = TaskType.ACTIVITY_TASK,
  ) {
    super(type.name);
  }

  get taskInfos(): TaskInfos {
    const { content } = this.parser;
    content.tasks ??= {};
    return content.tasks;
  }

  get los(): readonly ActivityTaskRow[] {
    return ActivityTaskRewardConfigLO.getMulti(['activityId'], [this.parser.activityId]);
  }

  /** How many of its tasks are finished. */
  get moduleTaskProgress(): number {
    return Object.values(this.taskInfos).filter(({ finish }) => finish).length;
  }

  baseLo(id: TaskId): ActivityTaskRow | undefined {
    return ActivityTaskRewardConfigLO.get(id);
  }

  /** The rows of its tasks: those to be claimed first, those claimed last. */
  tasks(): ActivityTaskRow[] {
    return Object.entries(this.taskInfos)
      .sort(([, a], [, b]) => placeOf(a) - placeOf(b))
      .flatMap(([id]) => this.baseLo(id) ?? []);
  }

  hasReward(): boolean {
    return Object.keys(this.taskInfos).some((id) => this.getTaskState(id) === TaskState.FINISH);
  }

  override checkOwnerVo({ moduleConfigId }: TaskEventRecord): boolean {
    return this.baseLo(moduleConfigId)?.activityId === this.parser.activityId;
  }

  override onUpdateTaskInfo(): void {
    this.parser.upDateRed();
  }
}
