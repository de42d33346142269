import type { CostAndReward, RewardRecord } from '#model/reward/RewardRecord';
import type { SignModuleIdx as Idx } from '#net/protocol/SignModuleIdx';

export interface SignInfo {
  /** 1 to 12. */
  nowMonth: number;
  nowDay: number;
  /** Days signed this month, those made up for too. */
  signTimes: number;
  countersignTimes?: number;
  signDays?: Record<number, boolean>;
  againSignMap?: Record<number, boolean>;
  /** The chests that were opened, each by its number of days. */
  daysRewardSet?: number[];
}

export interface SignCommands {
  [Idx.GET_INFO](): SignInfo | null;
  [Idx.NORMAL_SIGN](): RewardRecord[];
  [Idx.SIGN_AGAIN](args: { day: number }): RewardRecord[];
  [Idx.DAYS_REWARD](args: { days: number }): RewardRecord[];
  [Idx.COUNTER_SIGN](args: { day: number }): CostAndReward;
}
