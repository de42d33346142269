import type { TaskEventRecord, TaskId, TaskInfos } from '#main/tasks/records';
import { TaskBaseModel } from '#main/tasks/TaskBaseModel';
import { TaskType } from '#main/tasks/TaskType';
import type { FundParser } from './FundParser';

/** The tasks of one fund. A task's id is that of its row of `FundTaskConfigLO`. */
export class FundTaskModel extends TaskBaseModel {
  constructor(private readonly fund: FundParser) {
    super(TaskType.FUND.name);
  }

  get taskInfos(): TaskInfos {
    const { content } = this.fund;
    content.tasks ??= {};
    return content.tasks;
  }

  override checkOwnerVo({ moduleConfigId }: TaskEventRecord): boolean {
    return this.fund.taskLos.some(({ id }) => id === Number(moduleConfigId));
  }

  override onUpdateTaskInfo(): void {
    this.fund.upDateRed();
  }

  override onDrawTaskReward(id: TaskId): void {
    super.onDrawTaskReward(id);
    this.fund.upDateRed();
  }
}
