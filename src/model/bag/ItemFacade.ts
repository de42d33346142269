import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { ItemModuleIdx as Idx } from '#net/protocol/ItemModuleIdx';
import type { ItemCommands } from './records';

/** The requests of the bag. */
export class ItemFacade extends BaseNetModule<ItemCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly lock = new RequestLock();

  readonly netGetItems = this.command(Idx.COMMAND_GET_ITEMS);
  readonly netSellItems = this.command(Idx.COMMAND_SELL_ITEMS, ['itemIds'], this.lock);
  readonly netSellItem = this.command(Idx.COMMAND_SELL_ITEM, ['baseId', 'amount'], this.lock);
  readonly netResolveRewards = this.command(Idx.COMMAND_RESOLVE, ['resolveParams'], this.lock);
  readonly netOpenBox = this.command(Idx.OPEN_BOX, ['itemId', 'amount'], this.lock);
  readonly netBoxChoiceReward = this.command(Idx.CHOICE_BOX_REWARD, ['itemId', 'choice'], this.lock);
  readonly netSynthesis = this.command(Idx.COMMON_ITEM_SYNTHESIS, ['id', 'amount'], this.lock);
  readonly netOnKeyOpenBox = this.command(Idx.ON_KEY_OPEN_BOX, ['params'], this.lock);
  readonly netOnKeySynthesis = this.command(Idx.ON_KEY_SYNTHESIS, ['params'], this.lock);
}
