import type { Order } from '#features/payment/records';
import type { Id } from '#framework/requests/Commands';
import type { TaskInfos } from '#main/tasks/records';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { FundModuleIdx as Idx } from '#net/protocol/FundModuleIdx';

/** The levels whose rewards were drawn. */
export interface DrawnLevels {
  frees?: Id[];
  charges?: Id[];
}

export interface FundContent extends DrawnLevels {
  /** The fund has been bought. */
  chargeStatus?: boolean;
  tasks?: TaskInfos;
}

/** Names only what this request drew. */
export interface FundDrawn extends DrawnLevels {
  rewardResults?: RewardRecord[];
}

export interface FundBought {
  /** Row of `FundBaseConfigLO`. */
  configId: number;
  rewardResults?: RewardRecord[];
}

export interface FundTaskDrawn {
  /** Row of `FundTaskConfigLO`. */
  taskId: number;
}

export interface FundCommands {
  [Idx.BUY_FUND](args: { baseId: number }): Order;
  [Idx.DRAW_REWARD](args: { baseId: number }): FundDrawn | null;
  /** Without a task: all that are finished. */
  [Idx.DRAW_TASK](args: { activityId: number; taskId: number | null }): RewardRecord[];
}
