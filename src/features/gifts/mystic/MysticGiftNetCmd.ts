import { OrderModule } from '#features/payment/OrderModule';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { MysticGiftModuleIdx as Idx } from '#net/protocol/MysticGiftModuleIdx';
import { MysticGiftFacade } from './MysticGiftFacade';
import { MysticGiftModule } from './MysticGiftModule';
import type { FinishedGift, FinishedGifts, MysticGiftInfo } from './records';

/** Orders mystic gifts. A pack is delivered by a push, never by the reply to its order. */
@SingletonM
export class MysticGiftNetCmd extends MysticGiftFacade {
  declare static readonly ins: MysticGiftNetCmd;

  order(giftId: Id): void {
    if (!OrderModule.ins.mayOrder()) return;
    this.netOrder(giftId, (order) => MysticGiftModule.ins.onOrder(order, giftId, false));
  }

  patchOrder(giftId: Id): void {
    if (!OrderModule.ins.mayOrder()) return;
    this.netPatchOrder(giftId, (order) => MysticGiftModule.ins.onOrder(order, giftId, true));
  }

  drawGift(giftId: Id): void {
    this.netDrawGift(giftId, (rewards) => MysticGiftModule.ins.onDrawGift(rewards, giftId));
  }

  choiceReward(giftId: Id, choiceRewardIds: readonly Id[]): void {
    this.netChoiceReward(giftId, choiceRewardIds);
  }

  giftPopWindows(giftId: Id): void {
    this.netGiftPopWindows(giftId);
  }

  /** Tells the server of an occasion that only the client sees. */
  triggerClientGift(condition: string, params: unknown = null): void {
    this.netTriggerClientGift(condition, params);
  }

  @PushNetCmd(Idx.PUSH_TRIGGER_GIFT)
  pushPushTriggerGift(infos: MysticGiftInfo[]): void {
    MysticGiftModule.ins.onPushTriggerGift(infos);
  }

  @PushNetCmd(Idx.PUSH_FINISH_GIFT)
  pushPushFinishGift({ id, rewardResults }: FinishedGift): void {
    MysticGiftModule.ins.onPushFinishGifts([id], rewardResults);
  }

  @PushNetCmd(Idx.PUSH_FINISH_PATH_GIFT)
  pushPushFinishPathGift({ ids, rewardResults }: FinishedGifts): void {
    MysticGiftModule.ins.onPushFinishGifts(ids, rewardResults);
  }
}
