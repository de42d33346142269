import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';

export interface PlateInfo {
  totalTimes?: number;
  /** Draws on the inner ring since the last one on the outer. */
  innerTimes?: number;
  outerTimes?: number;
  /** What was won of the outer ring since it was filled. */
  outerDraws?: Id[];
  /** The grand prize is among them. */
  drawOuterGrand?: boolean;
  achievementDraws?: Id[];
}

/** What all players have in common. */
export interface PlateNews {
  drawGrandTimes: number;
}

export interface PlateContent {
  info?: PlateInfo;
  globalInfo?: PlateNews;
}

export interface PlateDraw {
  rewards: RewardRecord[];
  addition?: {
    /** The prize of each draw. */
    configIds: Id[];
    /** The record after all draws. */
    info: PlateInfo;
  };
}
