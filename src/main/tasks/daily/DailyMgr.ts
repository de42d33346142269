import { SingletonM } from '#framework/decorators';
import { UiId } from '#framework/UiId';
import { DailyRewardLO } from '#tables/tasks/DailyRewardLO';
import { WeeklyScoreRewardConfigLO } from '#tables/tasks/WeeklyScoreRewardConfigLO';
import { DailyModule } from './DailyModule';
import { DailyNetCmd } from './DailyNetCmd';
import { type ScoreRewardData, ScoreRewardState } from './ScoreRewardData';
import type { ScoreTaskModule } from './ScoreTaskModule';

const isDaily = (uiId: string) => uiId === UiId.DAILY_TASK;

/** Tells the day's tasks from the week's by the UI id of a tab: `DAILY_TASK` is the day, any other the week. */
@SingletonM
export class DailyMgr {
  declare static readonly ins: DailyMgr;

  private dailySteps: readonly ScoreRewardData[] | undefined;
  private weeklySteps: readonly ScoreRewardData[] | undefined;

  getDailyScoreRewardData(): readonly ScoreRewardData[] {
    this.dailySteps ??= DailyRewardLO.getAll().map(({ id, score, rewards }) => ({ id, score, rewards, type: 'daily' }));
    return this.dailySteps;
  }

  getWeeklyScoreRewardData(): readonly ScoreRewardData[] {
    const rows = WeeklyScoreRewardConfigLO.getAll();
    this.weeklySteps ??= rows.map(({ id, rewards }) => ({ id, score: id, rewards, type: 'weekly' }));
    return this.weeklySteps;
  }

  stepsOf(uiId: string): readonly ScoreRewardData[] {
    return isDaily(uiId) ? this.getDailyScoreRewardData() : this.getWeeklyScoreRewardData();
  }

  scoreOf(uiId: string): number {
    return isDaily(uiId) ? DailyModule.ins.dailyScore : DailyModule.ins.weeklyScore;
  }

  tasksOf(uiId: string): ScoreTaskModule | undefined {
    return isDaily(uiId) ? DailyModule.ins.dailyTaskModule : DailyModule.ins.weeklyTaskModule;
  }

  drawReward(uiId: string, ids: readonly number[]): void {
    if (ids.length === 0) return;
    if (isDaily(uiId)) DailyNetCmd.ins.drawTaskReward(ids);
    else DailyNetCmd.ins.drawWeekTaskReward(ids);
  }

  drawAllReward(uiId: string): void {
    this.drawReward(uiId, this.tasksOf(uiId)?.drawableIds ?? []);
  }

  drawAllScoreReward(uiId: string): void {
    const ids = this.stepsOf(uiId)
      .filter(({ type, id }) => DailyModule.ins.checkScoreState(type, id) === ScoreRewardState.DRAWABLE)
      .map(({ id }) => id);
    if (ids.length === 0) return;
    if (isDaily(uiId)) DailyNetCmd.ins.drawScoreReward(ids);
    else DailyNetCmd.ins.drawWeeklyScoreReward(ids);
  }
}
