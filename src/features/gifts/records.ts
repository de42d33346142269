import type { ActivityCharge } from '#features/activity/records';
import type { Id } from '#framework/requests/Commands';
import type { Counts } from '#framework/tally';
import type { RewardRecord } from '#model/reward/RewardRecord';

export interface GiftBought {
  rewards?: RewardRecord[];
}

export interface GiftDrawn {
  rewardResults?: RewardRecord[];
}

export interface GiftCharge extends ActivityCharge {
  /** Despite its name the id of the one gift that was paid. */
  businessConfigIds: Id;
}

/** What a buyer hands to `buyGoods` for the parser. */
export type Purchase = readonly [giftId: Id, count: number];

export interface CommonGiftContent {
  /** Purchases in this period. */
  gifts?: Counts;
  /** Purchases in all periods together. */
  giftsTimes?: Counts;
  /** Purchases for money. */
  periodProgress?: number;
  periodStages?: Id[];
}

export interface LimitedContent {
  dailyBuyTimes?: Counts;
  buyRecords?: Counts;
}

export interface LimitPackageContent extends LimitedContent {
  chargeNum?: number;
  info?: { drawIds?: Id[] };
}

export interface OnlineGiftContent {
  /** Milliseconds online before `loginTime`. */
  onlineTime?: number;
  loginTime: number;
  draws?: Id[];
}

export interface SuperValueContent {
  /** The gifts that were bought or claimed today. */
  dailyGifts?: Id[];
  dailyReset?: number;
}

export interface CustomGiftInfo {
  id: Id;
  buyTimes: number;
  /** The saved picks, one for each group. */
  choiceRewardIds?: Id[];
}

export interface CustomGiftContent {
  giftInfos?: Record<Id, CustomGiftInfo>;
}

export interface ChargeDayContent {
  /** The packs that the player has bought. */
  buys?: Id[];
  /** By pack: the midnight that began the day of its purchase. */
  buyZeroTimes?: Record<Id, number>;
  /** The days whose gift was claimed. */
  giftIds?: Id[];
}
