import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';

export const CARD_COUNT = 24;

export interface FlipContent {
  /** Tiers count from 1. */
  curTier: number;
  /** By the index of a card that is face up: its row of `LotterySelectRewardConfigLO`. */
  flipMap?: Record<Id, number>;
  selectGrandId?: number;
  logs?: unknown[];
}

export interface Flipped {
  /** The index of the card. */
  lotteryId?: Id;
  content: { big: boolean; drawId: number };
  rewards?: RewardRecord[];
}
