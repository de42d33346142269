import type { TaskInfos } from '#main/tasks/records';
import { TaskBaseModel } from '#main/tasks/TaskBaseModel';
import { TaskState } from '#main/tasks/TaskState';
import { TaskType } from '#main/tasks/TaskType';
import { AbattoirTaskConfigLO } from '#tables/slaughterhouse/AbattoirTaskConfigLO';

/** The tasks of a week in the slaughterhouse. */
export class AbattoirTaskModule extends TaskBaseModel {
  constructor(readonly taskInfos: TaskInfos) {
    super(TaskType.ABATTOIR.name);
  }

  get hasDue(): boolean {
    return AbattoirTaskConfigLO.getAll().some(({ id }) => this.getTaskState(id) === TaskState.FINISH);
  }
}
