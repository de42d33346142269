// Offered to servers, data and hosts: nothing in the game calls it.

import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { PeriodGiftModuleIdx as Idx } from '#net/protocol/PeriodGiftModuleIdx';
import type { PeriodGiftCommands } from './records';

/** The requests of the period gift. */
export class PeriodGiftFacade extends BaseNetModule<PeriodGiftCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly lock = new RequestLock();

  readonly netPurchaseFreeGift = this.command(Idx.PURCHASE_FREE_GIFT, ['giftId'], this.lock);
  readonly netSelectRewards = this.command(Idx.SELECT_REWARDS, ['giftId', 'rewardsIds']);
  readonly netCreateOrder = this.command(Idx.CREATE_ORDER, ['giftId'], this.lock);
}
