import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';

export interface CatContent {
  /** Server milliseconds of the last draw; 0 before the first. */
  preDrawTime?: number;
  drawTimes?: number;
  /** The refreshes that videos have paid for. */
  adDrawTimes?: number;
  /** The rows of `FortuneCatRewardConfigLO` that are on offer. */
  rewardIds?: Id[];
}

export interface CatDraw {
  rewardResults: RewardRecord[];
  additional?: CatContent;
}
