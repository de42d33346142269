import type { Bare } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';

/** What one player has drawn in a lottery with a grand prize of their choice. */
export interface GrandInfo {
  /** Draws since the last grand prize. */
  times: number;
  /** All draws of the activity. */
  lotteryTimes: number;
  dailyFreeTimes?: number;
  dailyGoldLotteryTimes: number;
  /** The chosen row of the pool. */
  grandId?: number;
  select?: boolean;
}

export interface GrandContent<Info extends GrandInfo = GrandInfo, Win = unknown> {
  info?: Info;
  /** What all players have drawn, the newest first. */
  records?: Win[];
}

export interface GrandDrawn<Info extends GrandInfo = GrandInfo> {
  rewards?: RewardRecord[];
  addition?: Info;
}

export type SelectGrand = (args: { activityId: number; grandId: number }) => Bare<number>;
/** The server chooses what pays. */
export type DrawGrand<Info extends GrandInfo> = (args: { activityId: number; times: number }) => GrandDrawn<Info>;
