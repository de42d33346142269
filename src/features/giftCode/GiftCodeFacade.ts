import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { GiftCodeModuleIdx as Idx } from '#net/protocol/GiftCodeModuleIdx';
import type { GiftCodeCommands } from './records';

/** The request of the gift codes. */
export class GiftCodeFacade extends BaseNetModule<GiftCodeCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netRedeem = this.command(Idx.REDEEM, ['code'], new RequestLock());
}
