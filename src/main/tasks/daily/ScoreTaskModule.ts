import { isFunctionOpen } from '#model/isFunctionOpen';
import type { TableRow } from '#tables/core/TableRow';
import type { DailySettingLO } from '#tables/tasks/DailySettingLO';
import type { TaskInfo, TaskInfos } from '../records';
import { TaskBaseModel } from '../TaskBaseModel';
import { TaskState } from '../TaskState';

export type ScoreTaskRow = TableRow<typeof DailySettingLO>;

/** Tasks that add activity points. Base of those of the day and those of the week. */
export abstract class ScoreTaskModule extends TaskBaseModel {
  abstract readonly rows: readonly ScoreTaskRow[];

  constructor(
    taskType: string,
    readonly taskInfos: TaskInfos,
  ) {
    super(taskType);
  }

  /** The tasks whose function is open. */
  get showTaskLos(): ScoreTaskRow[] {
    return this.rows.filter((row) => this.isShown(row));
  }

  get showTaskInfo(): TaskInfo[] {
    return this.showTaskLos.flatMap((row) => this.taskInfos[row.id] ?? []);
  }

  /** All tasks whose reward can be drawn, including those that are not shown. */
  get drawableIds(): number[] {
    return this.rows.filter((row) => this.isDrawable(row)).map((row) => row.id);
  }

  /** Marks the task as drawn, and returns the points that it adds. */
  drawTaskReward(id: number): number {
    this.onDrawTaskReward(id);
    return this.rows.find((row) => row.id === Number(id))?.score ?? 0;
  }

  checkRed(): boolean {
    return this.rows.some((row) => this.isDrawable(row) && this.isShown(row));
  }

  private isDrawable({ id }: ScoreTaskRow): boolean {
    return this.getTaskState(id) === TaskState.FINISH;
  }

  private isShown({ eventId }: ScoreTaskRow): boolean {
    const uiId = this.getEventLO(eventId)?.openFun?.data;
    return !!uiId && isFunctionOpen(uiId);
  }
}
