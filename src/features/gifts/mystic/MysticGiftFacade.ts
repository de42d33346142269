import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { RequestLocks } from '#framework/requests/RequestLocks';
import { MysticGiftModuleIdx as Idx } from '#net/protocol/MysticGiftModuleIdx';
import type { MysticGiftCommands } from './records';

/** The requests of the mystic gifts. */
export class MysticGiftFacade extends BaseNetModule<MysticGiftCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netOrder = this.command(Idx.ORDER, ['giftId'], new RequestLocks());
  readonly netPatchOrder = this.command(Idx.PATCH_ORDER, ['giftId'], new RequestLocks());
  readonly netDrawGift = this.command(Idx.DRAW_GIFT, ['giftId'], new RequestLock());
  readonly netChoiceReward = this.command(Idx.CHOICE_REWARD, ['giftId', 'choiceRewardIds'], new RequestLocks());
  readonly netGiftPopWindows = this.command(Idx.GIFT_POP_WINDOWS, ['giftId']);
  readonly netTriggerClientGift = this.command(Idx.GET_GIFT_INFO, ['condition', 'params']);
}
