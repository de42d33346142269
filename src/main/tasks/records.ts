import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { TaskModuleIdx } from '#net/protocol/TaskModuleIdx';

/** A row of a feature's own task table. A number and its text are the same task. */
export type TaskId = number | string;

/** One task that the server is counting. */
export interface TaskEventRecord {
  /** Of this one event; a report sends it back. */
  id: Id;
  /** Row of `TaskEventConfigLO`. */
  eventConfigId: number;
  /** Row of the owner's task table. */
  moduleConfigId: number;
  /** Name of a `TaskType`. */
  moduleType: string;
  progress?: number;
  /** Name of a `TaskEventState`. */
  state: string;
  /** Server milliseconds. */
  expireTime: number;
}

/** What a feature remembers of one of its tasks, also after the event has gone. */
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
  /** All that run, by the name of their type. */
  taskEventVoMap?: Record<string, TaskEventRecord[]>;
  trunkTaskInfos?: TaskInfos;
  /** The task of the main line whose reward was drawn last. */
  lastFinishTaskInfo?: LastTrunkTask | null;
}

export interface TaskCommands {
  /** `taskId` is the id of the event. */
  [TaskModuleIdx.COMMAND_UPDATE_CLIENT_TASK](args: { taskId: Id; progress: number }): unknown;
  /** `taskId` is a row of the main line. */
  [TaskModuleIdx.DRAW_TASK_REWARD](args: { taskId: number }): RewardRecord[];
}
