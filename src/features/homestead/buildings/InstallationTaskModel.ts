import { SingletonM } from '#framework/decorators';
import type { TaskEventRecord, TaskInfos } from '#main/tasks/records';
import { TaskBaseModel } from '#main/tasks/TaskBaseModel';
import type { TaskEventVo } from '#main/tasks/TaskEventVo';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskType } from '#main/tasks/TaskType';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { TableRow } from '#tables/core/TableRow';
import { InstallationConfigValueLO } from '#tables/home/InstallationConfigValueLO';
import { InstallationTaskConfigLO } from '#tables/home/InstallationTaskConfigLO';
import { InstallationModule } from './InstallationModule';

type HomesteadTask = TableRow<typeof InstallationTaskConfigLO>;

/** Tasks from here on are never shown. */
const HIDDEN_SORT = 99_999_999;

/** The homestead's own line of tasks: one that waits to be drawn goes before the one that runs. */
@SingletonM
export class InstallationTaskModel extends TaskBaseModel {
  declare static readonly ins: InstallationTaskModel;

  constructor() {
    super(TaskType.INSTALLATION.name);
  }

  get taskInfos(): TaskInfos {
    return InstallationModule.ins.trunkTaskInfos;
  }

  isOpen(): boolean {
    return ConditionMgr.checkCondition(InstallationConfigValueLO.TASK_CONDITION);
  }

  /** The task whose reward waits. */
  get currFinishTask(): HomesteadTask | undefined {
    const waiting = Object.keys(this.taskInfos).find((id) => this.checkDraw(id) && rewardingRow(id));
    return rewardingRow(waiting);
  }

  /** The task that is being done. */
  get taskVo(): TaskEventVo | undefined {
    const sortOf = ({ moduleId }: TaskEventVo) => rewardingRow(moduleId)?.sort ?? HIDDEN_SORT;
    const running = TaskModule.ins.getTaskList(this.taskType) ?? [];
    return running
      .filter((task) => !task.isFinish && sortOf(task) < HIDDEN_SORT)
      .reduce<TaskEventVo | undefined>(
        (first, task) => (first && sortOf(first) <= sortOf(task) ? first : task),
        undefined,
      );
  }

  getCurrTaskLo(): HomesteadTask | undefined {
    return rewardingRow(this.taskVo?.moduleId);
  }

  /** There is nothing to draw for a task without rewards. */
  override onUpdateTaskInfo({ moduleConfigId }: TaskEventRecord): void {
    if (this.taskInfos[moduleConfigId]?.finish && !rewardingRow(moduleConfigId)) delete this.taskInfos[moduleConfigId];
  }
}

function rewardingRow(id: string | number | undefined): HomesteadTask | undefined {
  const row = id === undefined ? undefined : InstallationTaskConfigLO.get(id);
  return row?.rewards ? row : undefined;
}
