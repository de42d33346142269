// Offered to servers, data and hosts: nothing in the game calls it.

import type { Id } from '#framework/requests/Commands';
import type { AssistActivityModuleIdx as Assist } from '#net/protocol/AssistActivityModuleIdx';
import type { ItemLotteryModuleIdx as ItemLottery } from '#net/protocol/ItemLotteryModuleIdx';
import type { PeriodGiftModuleIdx as PeriodGift } from '#net/protocol/PeriodGiftModuleIdx';
import type { RouletteModuleIdx as Roulette } from '#net/protocol/RouletteModuleIdx';

// Nothing reads the replies to these requests.

export interface AssistActivityCommands {
  [Assist.GET_MODULE_INFO](args: { activityId: Id }): unknown;
  [Assist.VIEW_ASSIST_INFO](args: { activityId: Id }): unknown;
  [Assist.DRAW_ACHIEVE_REWARD](args: { achieveId: Id }): unknown;
  /** `activity` is the activity's id. */
  [Assist.VIEW_DRAW_RECORD](args: { activity: Id; achieveId: Id }): unknown;
}

export interface ItemLotteryCommands {
  [ItemLottery.ITEM_LOTTERY](args: { activityId: Id }): unknown;
  [ItemLottery.FREE_LOTTERY](args: { activityId: Id }): unknown;
  [ItemLottery.DRAW_REWARD](args: { activityId: Id }): unknown;
}

export interface PeriodGiftCommands {
  [PeriodGift.PURCHASE_FREE_GIFT](args: { giftId: Id }): unknown;
  [PeriodGift.SELECT_REWARDS](args: { giftId: Id; rewardsIds: Id[] }): unknown;
  [PeriodGift.CREATE_ORDER](args: { giftId: Id }): unknown;
}

export interface RouletteCommands {
  [Roulette.SPIN](args: { rouletteId: Id }): unknown;
  [Roulette.DOUBLE_REWARD](args: { rouletteId: Id }): unknown;
}
