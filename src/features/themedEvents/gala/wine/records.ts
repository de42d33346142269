import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';

export interface WineContent {
  /** The jars of all players. */
  num?: number;
  info?: {
    /** The player's own jars of today. */
    accumulateCost?: number;
    /** What the jars of all players have earned this one. */
    drawIds?: Id[];
    /** The rewards that the player has claimed today. */
    personalDrawIds?: Id[];
  };
}

export interface WineAdded {
  rewards?: RewardRecord[];
}

export interface WineDrawn {
  rewardResults?: RewardRecord[];
  /** The rows that were claimed. */
  additional?: Id[];
}
