import type { Bare, Id } from '#framework/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { LotteryNewThemeModuleIdx as Idx } from '#net/protocol/LotteryNewThemeModuleIdx';

export interface ThemeInfo {
  /** Draws since the last grand prize. */
  times: number;
  /** All draws of the activity. */
  lotteryTimes: number;
  dailyFreeTimes: number;
  dailyGoldLotteryTimes: number;
  /** Row of `LotteryNewThemeRewardConfigLO`. */
  grandId?: number;
  select?: boolean;
  /** By a number of draws: the achievement that was taken for it. */
  drawIds?: Record<Id, number>;
}

export interface ThemeRecord {
  name: string;
  rewards: RewardRecord[];
}

export interface ThemeContent {
  info?: ThemeInfo;
  /** What all players have drawn, the newest first. */
  records?: ThemeRecord[];
}

export interface ThemeDrawn {
  rewards?: RewardRecord[];
  addition?: ThemeInfo;
}

export interface ThemeCommands {
  [Idx.SELECT_GRAND](args: { activityId: number; grandId: number }): Bare<number>;
  /** The server chooses what pays. */
  [Idx.LOTTERY](args: { activityId: number; times: number }): ThemeDrawn;
}
