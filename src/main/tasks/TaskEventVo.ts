import { App } from '#framework/App';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { TimerMgr } from '#framework/time/TimerMgr';
import type { TableRow } from '#tables/core/TableRow';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import type { TaskEventRecord } from './records';
import { TaskEventState } from './TaskEventState';

export type TaskEventRow = TableRow<typeof TaskEventConfigLO>;

/** A running task event. It is pooled and may stand for another task in the next frame, so keep only its `moduleId`. */
export class TaskEventVo {
  private record: TaskEventRecord | undefined;

  get vo(): TaskEventRecord | undefined {
    return this.record;
  }
  set vo(record: TaskEventRecord | undefined) {
    if (!record) App.log.warn('服务端穿了空的TaskEventVo');
    this.record = record;
  }

  get id(): number | string {
    return this.record?.id ?? 0;
  }

  get eventLO(): TaskEventRow | undefined {
    return this.record && TaskEventConfigLO.get(this.record.eventConfigId);
  }

  /** The id of the task in the table of its feature. */
  get moduleId(): number {
    return this.record?.moduleConfigId ?? 0;
  }

  get progress(): number {
    return this.record?.progress ?? 0;
  }

  get total(): number {
    return this.eventLO?.complete || 1;
  }

  get isFinish(): boolean {
    return this.record?.state === TaskEventState.FINISH.name;
  }

  isTimeOut(): boolean {
    return !!this.record && TimerMgr.time >= this.record.expireTime;
  }

  isEmpty(): boolean {
    return !this.record;
  }

  /** Whether the reward of this main-line task can still be drawn. Null until the login data has come. */
  checkTaskDrawRews(): boolean | null {
    const info = ModuleMgr.find('TaskModule')?.getMainTaskInfo(this.moduleId);
    return info === undefined ? null : !!info && !info.draw;
  }

  recover(): void {
    App.pool.recover(this);
  }

  disposeObj(): void {
    this.record = undefined;
  }
}
