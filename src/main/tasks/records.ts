import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { TaskModuleIdx } from '#net/protocol/TaskModuleIdx';

/** The id of a task in its feature's own table. A number and its text mean the same task. */
export type TaskId = number | string;

/** A task whose progress the server counts. */
export interface TaskEventRecord {
  /** The id of this event, which is sent back with a report. */
  id: Id;
  /** Row of `TaskEventConfigLO`. */
  eventConfigId: number;
  /** Row of the feature's own task table. */
  moduleConfigId: number;
  /** Name of a `TaskType`. */
  moduleType: string;
  progress?: number;
  /** Name of a `TaskEventState`. */
  state: string;
  /** Server milliseconds. */
  expireTime: number;
}

/** A feature's record of one of its tasks. It outlives the task's event. */
export interface TaskInfo {
  taskId?: TaskId;
  finish: boolean;
  draw?: boolean;
  eventId?: number;
}

export type TaskInfos = Record<TaskId, TaskInfo>;

export interface LastTrunkTask {
  taskId: number;
  finish: boolean;
  draw: boolean;
}

export interface TaskLoginInfo {
  /** All running tasks, by the name of their type. */
  taskEventVoMap?: Record<string, TaskEventRecord[]>;
  trunkTaskInfos?: TaskInfos;
  /** The main-line task whose reward was drawn last. */
  lastFinishTaskInfo?: LastTrunkTask | null;
}

export interface TaskCommands {
  /** `taskId` is the id of the event. */
  [TaskModuleIdx.COMMAND_UPDATE_CLIENT_TASK](args: { taskId: Id; progress: number }): unknown;
  /** `taskId` is a row of the main line. */
  [TaskModuleIdx.DRAW_TASK_REWARD](args: { taskId: number }): RewardRecord[];
}
