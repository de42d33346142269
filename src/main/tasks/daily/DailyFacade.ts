import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { DailyModuleIdx as Idx } from '#net/protocol/DailyModuleIdx';
import type { DailyCommands } from './records';

/** The requests of the daily and weekly tasks. */
export class DailyFacade extends BaseNetModule<DailyCommands> {
  static override readonly moduleId = Idx.MODULE;

  private readonly lock = new RequestLock();
  readonly netGetDailyInfo = this.question(Idx.GET_INFO);
  readonly netDrawTaskReward = this.command(Idx.DRAW_ACHIEVE_REWARD, ['ids'], this.lock);
  readonly netDrawScoreReward = this.command(Idx.DRAW_SCORE_REWARD, ['dailyRewardIds'], this.lock);
  readonly netDrawWeekTaskReward = this.command(Idx.DRAW_WEEK_TASK_REWARD, ['configIds'], this.lock);
  readonly netDrawWeeklyScoreReward = this.command(Idx.DRAW_WEEKLY_SCORE_REWARD, ['configIds'], this.lock);
}
