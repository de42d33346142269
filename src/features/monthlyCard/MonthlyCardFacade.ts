import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { RequestLocks } from '#framework/requests/RequestLocks';
import { MonthlyCardModuleIdx as Idx } from '#net/protocol/MonthlyCardModuleIdx';
import type { MonthlyCardCommands } from './records';

/** The requests of the cards. */
export class MonthlyCardFacade extends BaseNetModule<MonthlyCardCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netBuyMonthlyCard = this.command(Idx.BUY_MONTHLY_CARD, ['monthlyCardId'], new RequestLocks());
  readonly netDrawMonthlyReward = this.command(Idx.DRAW_MONTHLY_REWARD, ['cardId'], new RequestLock());
}
