import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { RequestLocks } from '#framework/requests/RequestLocks';
import { FundModuleIdx as Idx } from '#net/protocol/FundModuleIdx';
import type { FundCommands } from './records';

/** The requests of funds. */
export class FundFacade extends BaseNetModule<FundCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netBuyFund = this.command(Idx.BUY_FUND, ['baseId'], new RequestLocks());
  readonly netDrawRewards = this.command(Idx.DRAW_REWARD, ['baseId'], new RequestLock());
  readonly netDrawTask = this.command(Idx.DRAW_TASK, ['activityId', 'taskId'], new RequestLock());
}
