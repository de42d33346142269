// Offered to servers, data and hosts: nothing in the game calls it.

import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { ItemLotteryModuleIdx as Idx } from '#net/protocol/ItemLotteryModuleIdx';
import type { ItemLotteryCommands } from './records';

/** The requests of the draws that are paid with items. */
export class ItemLotteryFacade extends BaseNetModule<ItemLotteryCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly lock = new RequestLock();

  readonly netItemLottery = this.command(Idx.ITEM_LOTTERY, ['activityId'], this.lock);
  readonly netFreeLottery = this.command(Idx.FREE_LOTTERY, ['activityId'], this.lock);
  readonly netDrawReward = this.command(Idx.DRAW_REWARD, ['activityId'], this.lock);
}
