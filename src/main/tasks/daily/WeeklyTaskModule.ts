import { WeeklyTaskConfigLO } from '#tables/tasks/WeeklyTaskConfigLO';
import type { TaskInfos } from '../records';
import { TaskType } from '../TaskType';
import { ScoreTaskModule } from './ScoreTaskModule';

/** The tasks of the week. */
export class WeeklyTaskModule extends ScoreTaskModule {
  readonly rows = WeeklyTaskConfigLO.getAll();

  constructor(taskInfos: TaskInfos) {
    super(TaskType.WEEKLY.name, taskInfos);
  }
}
