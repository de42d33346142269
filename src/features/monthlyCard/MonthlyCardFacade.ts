import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { RequestLocks } from '#framework/RequestLocks';
import { MonthlyCardModuleIdx as Idx } from '#net/protocol/MonthlyCardModuleIdx';
import type { MonthlyCardCommands } from './records';

/** The requests of the cards. */
export class MonthlyCardFacade extends BaseNetModule<MonthlyCardCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netBuyMonthlyCard = this.command(Idx.BUY_MONTHLY_CARD, ['monthlyCardId'], new RequestLocks());
  readonly netDrawMonthlyReward = this.command(Idx.DRAW_MONTHLY_REWARD, ['cardId'], new RequestLock());
}
