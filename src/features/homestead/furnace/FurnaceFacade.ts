import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { FurnaceModuleIdx as Idx } from '#net/protocol/FurnaceModuleIdx';
import type { FurnaceCommands } from './records';

/** The requests of the furnace. What changes the batches goes one at a time. */
export class FurnaceFacade extends BaseNetModule<FurnaceCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly smeltLock = new RequestLock();

  readonly netActivate = this.command(Idx.ACTIVE, ['elixirId'], new RequestLock());
  readonly netSmelt = this.command(Idx.SMELT, ['elixirId', 'amount'], this.smeltLock);
  readonly netCollect = this.command(Idx.COLLECT, [], this.smeltLock);
  readonly netCancel = this.command(Idx.CANCEL, [], this.smeltLock);
  readonly netUseItem = this.command(Idx.USE_ITEM_TO_SPEED_UP, ['itemBaseId', 'num'], this.smeltLock);
  readonly netUseGold = this.command(Idx.USE_GOLD_TO_SPEED_UP, ['amount'], this.smeltLock);
  readonly netInfo = this.command(Idx.GET_MODULE_INFO);
}
