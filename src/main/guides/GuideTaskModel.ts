import { Listener } from '#framework/core/Listener';
import { RegGlobalM, SingletonM } from '#framework/decorators';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { TaskEventType } from '../tasks/TaskEventType';
import type { TaskEventVo } from '../tasks/TaskEventVo';
import { TaskModule } from '../tasks/TaskModule';
import { TaskMsg } from '../tasks/TaskMsg';
import { TaskNetCmd } from '../tasks/TaskNetCmd';
import { TaskTrunkModule } from '../tasks/trunk/TaskTrunkModule';
import type { BaseFunGuide } from './BaseFunGuide';
import type { GuideRow } from './BaseGuide';
import { GuideMgr } from './GuideMgr';
import { areGuidesOff } from './guideScreen';

/** Chooses the guide for the main line's task, and reports tasks whose end only the client can see. */
@RegGlobalM('GuideTaskModel')
@SingletonM
export class GuideTaskModel extends Listener {
  declare static readonly ins: GuideTaskModel;

  private isPending = false;
  /** The task of the running guide. */
  private taskId: number | undefined;

  override regView(): void {
    this.regViewFun(TaskModule.ins, [TaskMsg.TASK_REFENCE, TaskMsg.TASK_FINISH], this.update);
  }

  /** Chooses the guide again, two frames later. */
  update(): void {
    if (this.isPending || areGuidesOff()) return;
    this.isPending = true;
    this.timer.frameOnce(2, this, this.choose);
  }

  /**
   * Reports the guided task as done, on the next frame. A report does no harm to a task that the server counts. If the
   * script itself hears when its task is done, only its own call counts, in which it passes itself as `by`.
   */
  submitTask(by?: BaseFunGuide): void {
    if (by || !GuideMgr.ins.currGuide?.reportsItself) this.timer.callLater(this, this.report);
  }

  /** The first unfinished task of the main line whose guide is open. */
  getTaskVo(): TaskEventVo | undefined {
    const tasks = tasksInOrder();
    if (tasks.length === 0) GuideMgr.ins.clear();
    return tasks.find((task) => !task.isFinish && openGuideOf(task.moduleId));
  }

  private choose(): void {
    this.isPending = false;
    const waiting = TaskTrunkModule.ins.currGuideFinishTask;
    if (waiting && openGuideOf(waiting.id)?.templateComplete) {
      this.run(waiting.id, true);
      return;
    }
    const task = tasksInOrder().find(
      (each) => !(each.isFinish && each.checkTaskDrawRews()) && openGuideOf(each.moduleId),
    );
    if (task) this.run(task.moduleId, task.isFinish);
    else GuideMgr.ins.clear();
  }

  private run(taskId: number, isFinished: boolean): void {
    this.taskId = taskId;
    GuideMgr.ins.check(guideRowOf(taskId), isFinished);
  }

  private report(): void {
    const task = this.taskId === undefined ? null : TaskTrunkModule.ins.getTaskById(this.taskId);
    const event = task?.eventLO;
    if (!task || event?.type !== TaskEventType.NORMAL || !guideRowOf(task.moduleId)?.template) return;
    if (TaskNetCmd.ins.updateClientTask(task.id, event.complete)) this.taskId = undefined;
  }
}

function tasksInOrder(): TaskEventVo[] {
  const sortOf = (task: TaskEventVo) => TaskTrunkConfigLO.get(task.moduleId)?.sort ?? 0;
  return [...(TaskTrunkModule.ins.getTrunkTaskList() ?? [])].sort((a, b) => sortOf(a) - sortOf(b));
}

function guideRowOf(taskId: number): GuideRow | undefined {
  const task = TaskTrunkConfigLO.get(taskId);
  return task && GuideSettingLO.get(task.guideId);
}

function openGuideOf(taskId: number): GuideRow | undefined {
  const row = guideRowOf(taskId);
  return row && (!row.openId || ConditionMgr.checkCondition(row.openId)) ? row : undefined;
}
