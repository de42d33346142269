import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { TreasureBoxModuleIdx as Idx } from '#net/protocol/TreasureBoxModuleIdx';
import type { TreasureBoxCommands } from './records';

/** The requests of the treasure boxes. */
export class TreasureBoxFacade extends BaseNetModule<TreasureBoxCommands> {
  static override readonly moduleId = Idx.MODULE;
  protected readonly openLock = new RequestLock();
  private readonly exchangeLock = new RequestLock();

  readonly netOpenBox = this.command(Idx.OPEN_BOX, ['boxId', 'amount'], this.openLock);
  readonly netExchangeBox = this.command(Idx.EXCHANGE_BOX, [], this.exchangeLock);
  readonly netOneKeyExchangeBox = this.command(Idx.ONE_KEY_EXCHANGE_BOX, [], this.exchangeLock);
}
