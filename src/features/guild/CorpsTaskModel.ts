import type { TaskInfos } from '#main/tasks/records';
import { TaskBaseModel } from '#main/tasks/TaskBaseModel';
import { TaskType } from '#main/tasks/TaskType';

/** The daily tasks of the guild. */
export class CorpsTaskModel extends TaskBaseModel {
  constructor(readonly taskInfos: TaskInfos) {
    super(TaskType.CORPS_TASK.name);
  }
}
