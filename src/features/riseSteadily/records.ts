import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';

export interface RiseContent {
  chargeScore?: number;
  otherScore?: number;
  /** The steps whose reward has been claimed. */
  frees?: Id[];
  /** The steps whose free gift was taken today. */
  dailyGifts?: Id[];
  /** How often the gift of each step was bought. */
  charges?: Record<Id, number>;
}

export interface RiseStepClaim {
  rewardResults: RewardRecord[];
  additional?: RiseContent;
}

/** For a gift the server calls the same two things by other names. */
export interface RiseGiftReply {
  rewards: RewardRecord[];
  addition?: RiseContent;
}
