import { BaseNetModule } from '#framework/BaseNetModule';
import type { NetCallback } from '#framework/NetSender';
import { RequestLock } from '#framework/RequestLock';
import { ItemModuleIdx } from '#net/protocol/ItemModuleIdx';

export interface ItemAmount {
  baseId: number;
  amount: number;
}

export class ItemFacade extends BaseNetModule {
  static override readonly moduleId = ItemModuleIdx.MODULE;
  private readonly lock = new RequestLock();

  netGetItems(callback?: NetCallback): void {
    this.request(ItemModuleIdx.COMMAND_GET_ITEMS, null, callback);
  }

  netSellItems(itemIds: readonly number[], callback?: NetCallback): void {
    this.request(ItemModuleIdx.COMMAND_SELL_ITEMS, { itemIds }, callback, this.lock);
  }

  netSellItem(baseId: number, amount: number, callback?: NetCallback): void {
    this.request(ItemModuleIdx.COMMAND_SELL_ITEM, { baseId, amount }, callback, this.lock);
  }

  netResolveRewards(resolveParams: readonly ItemAmount[], callback?: NetCallback): void {
    this.request(ItemModuleIdx.COMMAND_RESOLVE, { resolveParams }, callback, this.lock);
  }

  netOpenBox(itemId: number, amount: number, callback?: NetCallback): void {
    this.request(ItemModuleIdx.OPEN_BOX, { itemId, amount }, callback, this.lock);
  }

  /** `choice`: how many of each row of `BoxRewardConfigLO`. */
  netBoxChoiceReward(itemId: number, choice: Readonly<Record<number, number>>, callback?: NetCallback): void {
    this.request(ItemModuleIdx.CHOICE_BOX_REWARD, { itemId, choice }, callback, this.lock);
  }

  netSynthesis(id: number, amount: number, callback?: NetCallback): void {
    this.request(ItemModuleIdx.COMMON_ITEM_SYNTHESIS, { id, amount }, callback, this.lock);
  }

  netOnKeyOpenBox(params: readonly { itemId: number; num: number }[], callback?: NetCallback): void {
    this.request(ItemModuleIdx.ON_KEY_OPEN_BOX, { params }, callback, this.lock);
  }

  netOnKeySynthesis(params: readonly { synthesisId: number; num: number }[], callback?: NetCallback): void {
    this.request(ItemModuleIdx.ON_KEY_SYNTHESIS, { params }, callback, this.lock);
  }
}
