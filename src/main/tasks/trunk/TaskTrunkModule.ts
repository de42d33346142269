import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { ChannelBaseModel } from '#login/channel/ChannelBaseModel';
import { ChannelReportType } from '#login/channel/ChannelReportType';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { offered } from '#model/lateModel';
import type { TableRow } from '#tables/core/TableRow';
import { GuideValueConfigLO } from '#tables/guides/GuideValueConfigLO';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { BannerMsgMgr } from '../banner/BannerMsgMgr';
import type { LastTrunkTask, TaskEventRecord, TaskId, TaskInfos } from '../records';
import { TaskBaseModel } from '../TaskBaseModel';
import { TaskEventState } from '../TaskEventState';
import type { TaskEventVo } from '../TaskEventVo';
import { TaskModule } from '../TaskModule';
import { TaskMsg } from '../TaskMsg';
import { TaskType } from '../TaskType';
import { TaskTrunkMsg } from './TaskTrunkMsg';

declare module '#model/lateModel' {
  interface Managers {
    TaskTrunkModule: TaskTrunkModule;
  }
}

export type TrunkTaskRow = TableRow<typeof TaskTrunkConfigLO>;

const APPOINT_REPORTED_KEY = 'Check_APPOINT_TASK_ID';

/** The main line: its current task, and the next reward to draw. Tasks without rewards are steps that aren't shown. */
@offered('TaskTrunkModule')
@SingletonM
export class TaskTrunkModule extends TaskBaseModel {
  declare static readonly ins: TaskTrunkModule;

  /** The id and not the task, as a finished task's object goes back to the pool and may be used for the next event. */
  private currentId: number | undefined;

  constructor() {
    super(TaskType.TRUNK.name);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.updateTask);
  }

  get taskInfos(): TaskInfos | undefined {
    return TaskModule.ins.trunkTaskInfos;
  }

  get taskVo(): TaskEventVo | null {
    const known = this.currentId === undefined ? null : this.getTaskById(this.currentId);
    return known ?? this.getCurrTrunkTask();
  }

  get currFinishTask(): TrunkTaskRow | null {
    return this.getNotDrawFirstTask();
  }

  get currGuideFinishTask(): TrunkTaskRow | null {
    return this.getNotDrawGuideTask();
  }

  get lastFinishTaskInfo(): LastTrunkTask | undefined {
    return TaskModule.ins.lastFinishTaskInfo;
  }

  getTrunkTaskList(): readonly TaskEventVo[] | null {
    return TaskModule.ins.getTaskList(this.taskType);
  }

  /** The first task in the line that has rewards and isn't finished. */
  getCurrTrunkTask(): TaskEventVo | null {
    let first: TaskEventVo | null = null;
    let firstSort = Number.POSITIVE_INFINITY;
    for (const task of this.getTrunkTaskList() ?? []) {
      if (task.isFinish) continue;
      const row = TaskTrunkConfigLO.get(task.moduleId);
      if (!row) App.log.warn(`主线任务配置不存在: ${task.moduleId}`);
      if (!row?.rewards || row.sort >= firstSort) continue;
      first = task;
      firstSort = row.sort;
    }
    return first;
  }

  getCurrTrunkTaskLo(): TrunkTaskRow | null {
    const task = this.taskVo;
    return (task && TaskTrunkConfigLO.get(task.moduleId)) ?? null;
  }

  /** The task with the lowest id whose reward can be drawn. */
  getNotDrawFirstTask(): TrunkTaskRow | null {
    for (const id in this.taskInfos) {
      const row = this.checkDraw(id) ? TaskTrunkConfigLO.get(id) : undefined;
      if (row?.rewards) return row;
    }
    return null;
  }

  getNotDrawGuideTask(): TrunkTaskRow | null {
    return this.getNotDrawFirstTask();
  }

  updateTask(): void {
    const id = this.getCurrTrunkTask()?.moduleId;
    if (id === this.currentId) return;
    this.currentId = id;
    this.updateModel(TaskTrunkMsg.TRUNKTASK_REFENCE);
  }

  override onUpdateTaskInfo({ state, moduleConfigId, eventConfigId }: TaskEventRecord): void {
    if (state !== TaskEventState.FINISH.name) return;
    if (!TaskTrunkConfigLO.get(moduleConfigId)?.rewards) {
      delete this.taskInfos?.[moduleConfigId];
      return;
    }
    BannerMsgMgr.show({ taskId: eventConfigId });
    if (Number(moduleConfigId) === GuideValueConfigLO.APPOINT_TASK_ID) this.reportAppointedTask();
  }

  override onDrawTaskReward(id: TaskId): void {
    super.onDrawTaskReward(id);
    this.updateLastFinishTaskInfo(Number(id));
    this.updateModel(TaskTrunkMsg.TRUNKTASK_REFENCE);
  }

  updateLastFinishTaskInfo(taskId: number): void {
    TaskModule.ins.lastFinishTaskInfo = { finish: true, draw: true, ...this.lastFinishTaskInfo, taskId };
  }

  checkRed(): void {
    RedPointMgr.ins.updateRedPoint(RedPointId.DAILY_THUNK_RED, this.getNotDrawFirstTask() !== null);
  }

  override onExitGame(): void {
    this.currentId = undefined;
  }

  /** Reports the appointed task to the channel, once for each player. */
  private reportAppointedTask(): void {
    if (ClientDataModule.ins.check(APPOINT_REPORTED_KEY)) return;
    ChannelBaseModel.ins.reportData(ChannelReportType.APPOINT_TASK);
    ClientDataModule.ins.setValue(APPOINT_REPORTED_KEY, true);
  }
}
