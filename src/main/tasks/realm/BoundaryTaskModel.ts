import type { TaskId, TaskInfos } from '../records';
import { TaskBaseModel } from '../TaskBaseModel';
import { TaskType } from '../TaskType';

/** The tasks of the realms. Each new realm adds its tasks, and the next login replaces the record. */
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
