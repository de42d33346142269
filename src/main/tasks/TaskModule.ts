import { App } from '#framework/App';
import { Dictionary } from '#framework/core/Dictionary';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { TaskModuleIdx } from '#net/protocol/TaskModuleIdx';
import type { LastTrunkTask, TaskEventRecord, TaskId, TaskInfo, TaskInfos, TaskLoginInfo } from './records';
import type { TaskBaseModel } from './TaskBaseModel';
import { TaskEventState } from './TaskEventState';
import { TaskEventType } from './TaskEventType';
import { type TaskEventRow, TaskEventVo } from './TaskEventVo';
import { TaskMsg } from './TaskMsg';

declare module '#framework/modules/Modules' {
  interface Modules {
    TaskModule: TaskModule;
  }
}

type Records = TaskEventRecord | TaskEventRecord[] | Record<string, TaskEventRecord>;

const isOneRecord = (data: object): data is TaskEventRecord =>
  Object.hasOwn(data, 'id') && Object.hasOwn(data, 'moduleType');

/** The live task events of all features. Each one is handed to the task models of its type. */
@MVCRegister('TaskModule')
export class TaskModule extends BaseModule {
  declare static readonly ins: TaskModule;
  static override readonly moduleId = TaskModuleIdx.MODULE;

  /** Started after the features, whose task models have to exist before the events are handed out. */
  override initPriority = 8;
  trunkTaskInfos: TaskInfos | undefined;
  lastFinishTaskInfo: LastTrunkTask | undefined;
  private readonly events = new Map<string, Dictionary<TaskEventVo>>();
  /** The lists are replaced and never changed, as a model may come or go while an event is handed out. */
  private readonly models = new Map<string, readonly TaskBaseModel[]>();

  static regModel(typeName: string, model: TaskBaseModel): void {
    const { models } = TaskModule.ins;
    models.set(typeName, [...(models.get(typeName) ?? []), model]);
  }

  /** Call it when a model is replaced or dropped, or it would go on getting events. */
  static removeModel(typeName: string | undefined, model: TaskBaseModel | undefined): void {
    const { models } = TaskModule.ins;
    const others = typeName && models.get(typeName)?.filter((each) => each !== model);
    if (others) models.set(typeName, others);
  }

  override onInit(info?: TaskLoginInfo): void {
    if (!info?.taskEventVoMap && !info?.trunkTaskInfos) return;
    const running = info.taskEventVoMap ?? {};
    this.trunkTaskInfos = info.trunkTaskInfos ?? {};
    this.lastFinishTaskInfo = info.lastFinishTaskInfo ?? undefined;
    // The server may leave out a type without running tasks.
    for (const typeName of this.events.keys()) this.dropAllBut(typeName, running[typeName] ?? []);
    for (const record of Object.values(running).flat()) this.store(record);
  }

  override onEnterGame(): void {
    this.upEvent();
  }

  override onExitGame(): void {
    for (const typeName of this.events.keys()) this.dropAllBut(typeName, []);
    this.events.clear();
    this.trunkTaskInfos = undefined;
    for (const model of [...this.models.values()].flat()) model.onExitGame();
  }

  acceptTaskPush(record: TaskEventRecord): void {
    this.updateTaskPush([record]);
  }

  updateTaskPush(records: readonly TaskEventRecord[]): void {
    for (const record of records) this.store(record);
    this.updateModel(TaskMsg.TASK_REFENCE);
  }

  /** `data` is one record, a list, or a map of records. */
  update(data: Records): void {
    this.updateTaskPush(isOneRecord(data) ? [data] : Object.values(data));
  }

  getTask(typeName: string, moduleConfigId: TaskId): TaskEventVo | null {
    return this.events.get(typeName)?.getByKey(moduleConfigId) ?? null;
  }

  /** The running tasks of a type, in the order in which their events came. The list is the store's own. */
  getTaskList(typeName: string): readonly TaskEventVo[] | null {
    return this.events.get(typeName)?.getValues() ?? null;
  }

  /** Null for a task without a record, undefined until the login data has come. */
  getMainTaskInfo(id: TaskId): TaskInfo | null | undefined {
    return this.trunkTaskInfos && (this.trunkTaskInfos[id] ?? null);
  }

  /** Whether the task is finished, as far as the client knows it without the server: only for levels. */
  GetIsComplete(row: TaskEventRow | undefined): boolean {
    return row?.type === TaskEventType.LEVEL && PlayerModule.ins.level >= row.complete;
  }

  upEvent(): void {
    this.updateModel(TaskMsg.TASK_REFENCE);
    this.updateModel(TaskMsg.TASK_STEP);
  }

  /** Stores a running event and removes a finished one, which only its feature's record keeps. */
  private store(record: TaskEventRecord): void {
    const { moduleType, moduleConfigId } = record;
    let events = this.events.get(moduleType);
    if (!events) {
      events = new Dictionary();
      this.events.set(moduleType, events);
    }
    if (record.state === TaskEventState.FINISH.name) {
      events.removeByKey(moduleConfigId)?.recover();
      this.updateModel(TaskMsg.TASK_FINISH);
      this.updateModel(TaskMsg.TASK_STEP);
    } else {
      const known = events.getByKey(moduleConfigId);
      const event = known ?? App.pool.get(TaskEventVo);
      event.vo = record;
      if (!known) {
        events.push(moduleConfigId, event);
        this.updateModel(TaskMsg.TASK_STEP);
      }
    }
    for (const model of this.models.get(moduleType) ?? []) model.updateTaskInfo(record);
  }

  /** Drops all other events. Those that ended on the server while the line was broken are never pushed. */
  private dropAllBut(typeName: string, records: readonly TaskEventRecord[]): void {
    const events = this.events.get(typeName);
    if (!events) return;
    const kept = new Set(records.map((record) => String(record.moduleConfigId)));
    for (const id of events.getAllKeys()) if (!kept.has(String(id))) events.removeByKey(id)?.recover();
  }
}
