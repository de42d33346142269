import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { MallModuleIdx as Idx } from '#net/protocol/MallModuleIdx';
import type { MallCommands } from './records';

/** The requests of the malls. */
export class MallFacade extends BaseNetModule<MallCommands> {
  static override readonly moduleId = Idx.MODULE;

  protected readonly buyLock = new RequestLock();

  readonly netGetLog = this.command(Idx.COMMAND_GET_LOG, ['mallId']);
  readonly netBuyItem = this.command(Idx.COMMAND_BUY_ITEM, ['id', 'amount', 'advertise'], this.buyLock);
  readonly netRefresh = this.command(Idx.COMMAND_REFRESH, ['mallId'], new RequestLock({ changesButton: true }));
}
