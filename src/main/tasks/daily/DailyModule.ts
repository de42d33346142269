import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { followLevel } from '#model/followLevel';
import { DailyModuleIdx } from '#net/protocol/DailyModuleIdx';
import { DailyRewardLO } from '#tables/tasks/DailyRewardLO';
import { WeeklyScoreRewardConfigLO } from '#tables/tasks/WeeklyScoreRewardConfigLO';
import type { TaskInfos } from '../records';
import { TaskModule } from '../TaskModule';
import { TaskMsg } from '../TaskMsg';
import { TaskTrunkModule } from '../trunk/TaskTrunkModule';
import { DailyMsg } from './DailyMsg';
import { DailyNetCmd } from './DailyNetCmd';
import { DailyTaskModule } from './DailyTaskModule';
import type { DailyInfo } from './records';
import { type ScoreKind, ScoreRewardState } from './ScoreRewardData';
import { WeeklyTaskModule } from './WeeklyTaskModule';

declare module '#framework/modules/Modules' {
  interface Modules {
    DailyModule: DailyModule;
  }
}

/** The tasks of the day and the week, the activity points for them, and the rewards for these points. */
@MVCRegister('DailyModule')
export class DailyModule extends BaseModule {
  declare static readonly ins: DailyModule;
  static override readonly moduleId = DailyModuleIdx.MODULE;

  /** Created with this model, so that it gets the events of the first login. */
  readonly dailyThunkTaskModule = TaskTrunkModule.ins;
  dailyTaskModule: DailyTaskModule | undefined;
  weeklyTaskModule: WeeklyTaskModule | undefined;
  dailyScore = 0;
  weeklyScore = 0;
  /** Ids of the point rewards that were drawn. */
  dailyScoreRewards: readonly number[] = [];
  weeklyScoreRewards: readonly number[] = [];

  /** Also called with the reply to the request at midnight. */
  override onInit(info?: DailyInfo): void {
    this.onExitGame();
    if (info) {
      this.dailyScore = info.dailyScore ?? 0;
      this.weeklyScore = info.weeklyScore ?? 0;
      this.dailyScoreRewards = info.scoreRewards ?? [];
      this.weeklyScoreRewards = info.weeklyScoreRewards ?? [];
      this.dailyTaskModule = new DailyTaskModule(info.taskInfos ?? {});
      this.weeklyTaskModule = new WeeklyTaskModule(weeklyInfosOf(info));
    }
    this.announce(DailyMsg.GET_DAILY_INFO);
  }

  override onEnterGame(): void {
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.checkRed);
    followLevel(this, this.checkRed);
    this.checkRed();
  }

  override onZeroHour(): void {
    DailyNetCmd.ins.getDailyInfo();
  }

  override onExitGame(): void {
    this.dailyTaskModule?.dispose();
    this.weeklyTaskModule?.dispose();
    this.dailyTaskModule = this.weeklyTaskModule = undefined;
    this.dailyScore = this.weeklyScore = 0;
    this.dailyScoreRewards = this.weeklyScoreRewards = [];
  }

  isDailyRewardReceived(id: number): boolean {
    return this.dailyScoreRewards.includes(id);
  }

  isWeeklyRewardReceived(id: number): boolean {
    return this.weeklyScoreRewards.includes(id);
  }

  isDailyRewardCanReceive(id: number): boolean {
    const row = DailyRewardLO.get(id);
    return !!row && !this.isDailyRewardReceived(id) && this.dailyScore >= row.score;
  }

  isWeeklyRewardCanReceive(id: number): boolean {
    return WeeklyScoreRewardConfigLO.has(id) && !this.isWeeklyRewardReceived(id) && this.weeklyScore >= id;
  }

  checkScoreState(kind: ScoreKind, id: number): ScoreRewardState {
    const isDaily = kind === 'daily';
    if (isDaily ? this.isDailyRewardReceived(id) : this.isWeeklyRewardReceived(id)) return ScoreRewardState.DRAWN;
    const isReached = isDaily ? this.isDailyRewardCanReceive(id) : this.isWeeklyRewardCanReceive(id);
    return isReached ? ScoreRewardState.DRAWABLE : ScoreRewardState.UNREACHED;
  }

  getDailyMaxScore(): number {
    return Math.max(0, ...DailyRewardLO.getAll().map((row) => row.score));
  }

  getWeeklyMaxScore(): number {
    return Math.max(0, ...WeeklyScoreRewardConfigLO.getAll().map((row) => row.id));
  }

  drawDailyTaskReward(ids: readonly number[]): void {
    for (const id of ids) this.dailyScore += this.dailyTaskModule?.drawTaskReward(id) ?? 0;
    this.announce(DailyMsg.GET_REWARD);
  }

  drawWeeklyTaskReward(ids: readonly number[]): void {
    for (const id of ids) this.weeklyScore += this.weeklyTaskModule?.drawTaskReward(id) ?? 0;
    this.announce(DailyMsg.GET_REWARD);
  }

  drawDailyScoreReward(ids: readonly number[]): void {
    this.dailyScoreRewards = [...new Set([...this.dailyScoreRewards, ...ids])];
    this.announce(DailyMsg.GET_ACTIVE_REWARD);
  }

  drawWeeklyScoreReward(ids: readonly number[]): void {
    this.weeklyScoreRewards = [...new Set([...this.weeklyScoreRewards, ...ids])];
    this.announce(DailyMsg.GET_ACTIVE_REWARD);
  }

  checkRed(): void {
    const isDailyLit = DailyRewardLO.getAll().some(({ id }) => this.isDailyRewardCanReceive(id));
    const isWeeklyLit = WeeklyScoreRewardConfigLO.getAll().some(({ id }) => this.isWeeklyRewardCanReceive(id));
    this.dailyThunkTaskModule.checkRed();
    RedPointMgr.ins.updateRedPoint(RedPointId.DAILY_TASK_RED, isDailyLit || !!this.dailyTaskModule?.checkRed());
    RedPointMgr.ins.updateRedPoint(RedPointId.WEEKLY_TASK_RED, isWeeklyLit || !!this.weeklyTaskModule?.checkRed());
  }

  private announce(event: string): void {
    this.checkRed();
    this.updateModel(event);
  }
}

function weeklyInfosOf({ weeklyTaskInfoMap }: DailyInfo): TaskInfos {
  const infos: TaskInfos = {};
  for (const info of Object.values(weeklyTaskInfoMap ?? {})) {
    if (info) infos[info.id] = { taskId: info.id, finish: info.finish, draw: info.draw, eventId: info.eventId };
  }
  return infos;
}
