import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { RichManModuleIdx as Idx } from '#net/protocol/RichManModuleIdx';
import type { RichManCommands } from './records';

/** The requests of the dice board. */
export class RichManFacade extends BaseNetModule<RichManCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** One lock for all requests that end a stay on a cell. */
  private readonly throwLock = new RequestLock({ busyText: '请耐心等待投掷结果' });

  readonly netGetInfo = this.question(Idx.GET_INFO, ['activityId']);
  readonly netThrowDice = this.command(Idx.THROW_DICE, ['promotionId', 'amount'], this.throwLock);
  readonly netAttack = this.command(Idx.BATTLE, ['promotionId'], this.throwLock);
  readonly netIgnore = this.command(Idx.IGNORE, ['promotionId'], this.throwLock);
  readonly netDraw = this.command(Idx.DRAW, ['promotionId', 'round'], new RequestLock());
  readonly netDrawFund = this.command(Idx.DRAW_FUND, ['activityId', 'fundId', 'free'], new RequestLock());
}
