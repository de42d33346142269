import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { CultivationModuleIdx as Idx } from '#net/protocol/CultivationModuleIdx';
import type { CultivationCommands } from './records';

/** The requests of the cultivation. */
export class CultivationFacade extends BaseNetModule<CultivationCommands> {
  static override readonly moduleId = Idx.MODULE;

  /** All of them spend from one stock. */
  private readonly stockLock = new RequestLock();

  readonly netCultivate = this.command(Idx.CULTIVATE, ['maId', 'materialIds'], this.stockLock);
  readonly netUpTier = this.command(Idx.UP_TIER, ['maId', 'costMAIds'], this.stockLock);
  readonly netCompose = this.command(Idx.COMPOSE, ['materialId', 'amount'], this.stockLock);
  readonly netOneKeyCompose = this.command(Idx.ONE_KEY_COMPOSE, ['materialId', 'amount'], this.stockLock);
  readonly netBack = this.command(Idx.BACK, ['maId'], this.stockLock);
}
