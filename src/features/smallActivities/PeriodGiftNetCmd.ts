// Offered to servers, data and hosts: nothing in the game calls it.

import { SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { PeriodGiftFacade } from './PeriodGiftFacade';

/** Sends the requests of the period gift. It has neither pushes nor a model: they would displace those of the quiz. */
@SingletonM
export class PeriodGiftNetCmd extends PeriodGiftFacade {
  declare static readonly ins: PeriodGiftNetCmd;

  purchaseFreeGift(giftId: Id): void {
    this.netPurchaseFreeGift(giftId);
  }

  selectRewards(giftId: Id, rewardsIds: Id[]): void {
    this.netSelectRewards(giftId, rewardsIds);
  }

  createOrder(giftId: Id): void {
    this.netCreateOrder(giftId);
  }
}
