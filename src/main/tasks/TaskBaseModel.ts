import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import type { TaskEventRecord, TaskId, TaskInfos } from './records';
import { TaskEventState } from './TaskEventState';
import type { TaskEventRow, TaskEventVo } from './TaskEventVo';
import { TaskModule } from './TaskModule';
import { TaskState } from './TaskState';

/**
 * The tasks of one feature with one type. Joins the running events with the feature's record of finished and drawn
 * tasks. It gets the events of its type until `dispose`.
 */
export abstract class TaskBaseModel extends Listener {
  /** The feature's own record of its tasks, which the events keep up to date. */
  abstract readonly taskInfos: TaskInfos | undefined;
  #drawn: { of: TaskInfos | undefined; ids: readonly string[] } | undefined;

  /** `taskType` is the name of a `TaskType`. */
  constructor(readonly taskType: string) {
    super();
    TaskModule.regModel(taskType, this);
  }

  /** Whether the record belongs to this model. Several activities may have models with the same type. */
  checkOwnerVo(_record: TaskEventRecord): boolean {
    return true;
  }

  /** `isNewFinish` is true if the task was known as unfinished until this record. */
  onUpdateTaskInfo(_record: TaskEventRecord, _isNewFinish: boolean): void {}

  /** The state of a task that has neither an event nor a record. */
  notTaskDataState(_id: TaskId): TaskState {
    return TaskState.NOT_STARTED;
  }

  onExitGame(): void {}

  updateTaskInfo(record: TaskEventRecord | undefined): void {
    if (!record) App.log.error(`推送vodata找不到:${this.taskType}`);
    else if (this.checkOwnerVo(record)) this.onUpdateTaskInfo(record, this.updateTaskInfoHandler(record));
  }

  /** Writes the record's state into the feature's own. True if that was unfinished before and is finished now. */
  updateTaskInfoHandler({ moduleConfigId, state }: TaskEventRecord): boolean {
    const infos = this.taskInfos;
    if (!infos) return false;
    const finish = state === TaskEventState.FINISH.name;
    const info = infos[moduleConfigId];
    if (!info) {
      infos[moduleConfigId] = { taskId: moduleConfigId, finish, draw: false };
      return false;
    }
    const isNewFinish = finish && !info.finish;
    info.finish = finish;
    return isNewFinish;
  }

  /** Call it when the server has given the task's reward. */
  onDrawTaskReward(id: TaskId): void {
    const infos = this.taskInfos;
    if (infos) {
      const info = infos[id];
      if (info) info.draw = true;
      else infos[id] = { taskId: id, finish: true, draw: true };
      this.#drawn = undefined;
    }
    TaskModule.ins.upEvent();
  }

  getEventLO(eventId: number): TaskEventRow | undefined {
    return TaskEventConfigLO.get(eventId);
  }

  getTaskById(id: TaskId): TaskEventVo | null {
    return TaskModule.ins.getTask(this.taskType, id);
  }

  getTaskState(id: TaskId): TaskState {
    const event = this.getTaskById(id);
    if (event?.isFinish) return TaskState.FINISH;
    if (event) return event.vo?.state === TaskEventState.RUNNING.name ? TaskState.IN_PROGRESS : TaskState.NOT_STARTED;
    const infos = this.taskInfos;
    if (!infos) return TaskState.NOT_STARTED;
    const info = infos[id];
    if (!info) return this.notTaskDataState(id);
    if (info.draw) return TaskState.END;
    return info.finish ? TaskState.FINISH : TaskState.NOT_STARTED;
  }

  /** Whether the task is finished. Its reward may have been drawn or not. */
  checkFinish(id: TaskId): boolean {
    const state = this.getTaskState(id);
    return state === TaskState.FINISH || state === TaskState.END;
  }

  getTaskProgress(id: TaskId, eventId: number): number {
    return this.checkFinish(id) ? this.getTaskTotal(eventId) : (this.getTaskById(id)?.progress ?? 0);
  }

  getTaskTotal(eventId: number): number {
    return this.getEventLO(eventId)?.complete ?? 1;
  }

  /** The tasks whose reward has been drawn. */
  getFinishIds(): readonly string[] {
    const infos = this.taskInfos;
    if (!this.#drawn || this.#drawn.of !== infos) {
      this.#drawn = { of: infos, ids: Object.keys(infos ?? {}).filter((id) => infos?.[id]?.draw) };
    }
    return this.#drawn.ids;
  }

  /** Whether the task's reward can be drawn. */
  checkDraw(id: TaskId): boolean {
    const info = this.taskInfos?.[id];
    return !!info?.finish && !info.draw;
  }

  hasDraw(id: TaskId): boolean {
    return !!this.taskInfos?.[id]?.draw;
  }

  /** Call it when the model is replaced or dropped, so that it gets no more events. */
  dispose(): void {
    TaskModule.removeModel(this.taskType, this);
    this.unRegView();
  }
}
