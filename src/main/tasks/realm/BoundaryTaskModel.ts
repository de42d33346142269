import type { TaskId, TaskInfos } from '../records';
import { TaskBaseModel } from '../TaskBaseModel';
import { TaskType } from '../TaskType';

/** The tasks of the realms. The map grows with each new realm, until the next login replaces it. */
export class BoundaryTaskModel extends TaskBaseModel {
  taskInfos: TaskInfos = {};

  constructor() {
    super(TaskType.BOUNDARY_TASK.name);
  }

  init(taskInfos: TaskInfos): void {
    this.taskInfos = taskInfos;
  }

  onDrawTask(id: TaskId): void {
    this.onDrawTaskReward(id);
  }

  override onExitGame(): void {
    this.init({});
  }
}
