/** A row of a feature's own task table. A number and its text are the same task. */
export type TaskId = number | string;

/** One task that the server is counting. */
export interface TaskEventRecord {
  /** Of this one event; a report sends it back. */
  id: number | string;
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
  /** By the name of their type. */
  taskEventVoMap?: Record<string, TaskEventRecord[]>;
  trunkTaskInfos?: TaskInfos;
  /** The task of the main line whose reward was drawn last. */
  lastFinishTaskInfo?: LastTrunkTask | null;
}
