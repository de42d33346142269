import type { Order } from '#features/payment/records';
import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { MysticGiftModuleIdx as Idx } from '#net/protocol/MysticGiftModuleIdx';

/** One pack that is on offer. */
export interface MysticGiftInfo {
  id: Id;
  /** Row of `MysticGiftConfigLO`. */
  configId: number;
  /** Server milliseconds. */
  endTime: number;
}

export interface MysticGiftLoginInfo {
  mysticGiftInfos?: MysticGiftInfo[];
}

export interface FinishedGift {
  id: Id;
  rewardResults?: RewardRecord[];
}

export interface FinishedGifts {
  ids: Id[];
  rewardResults?: RewardRecord[];
}

export interface MysticGiftCommands {
  [Idx.ORDER](args: { giftId: Id }): Order;
  [Idx.PATCH_ORDER](args: { giftId: Id }): Order;
  [Idx.DRAW_GIFT](args: { giftId: Id }): RewardRecord[];
  [Idx.CHOICE_REWARD](args: { giftId: Id; choiceRewardIds: readonly Id[] }): void;
  [Idx.GIFT_POP_WINDOWS](args: { giftId: Id }): void;
  [Idx.GET_GIFT_INFO](args: { condition: string; params: unknown }): void;
}
