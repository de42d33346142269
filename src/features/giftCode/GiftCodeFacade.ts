import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { GiftCodeModuleIdx as Idx } from '#net/protocol/GiftCodeModuleIdx';
import type { GiftCodeCommands } from './records';

/** The request of the gift codes. */
export class GiftCodeFacade extends BaseNetModule<GiftCodeCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netRedeem = this.command(Idx.REDEEM, ['code'], new RequestLock());
}
