import type { Order } from '#features/payment/records';
import type { TaskInfos } from '#main/tasks/records';
import type { CostAndReward, RewardRecord } from '#model/reward/RewardRecord';
import type { SevenDayModuleIdx as Idx } from '#net/protocol/SevenDayModuleIdx';

export interface SevenDayInfo {
  taskMap?: TaskInfos;
  /** How often each gift was bought or taken. */
  rewardMap?: Record<number, number>;
  /** The stages that were claimed. */
  stageSet?: number[];
  nowScore?: number;
  /** Fen charged during the event. */
  money?: number;
}

/** The content of its activity. */
export interface SevenDayContent {
  info?: SevenDayInfo;
}

export interface GiftPush {
  rewardId: number;
  rewardResult: RewardRecord[];
}

export interface SevenDayCommands {
  [Idx.DRAW_TASK_REWARD](args: { taskId: number }): RewardRecord[];
  [Idx.DRAW_STAGE_REWARD](args: { stageId: number }): RewardRecord[];
  [Idx.PURCHASE](args: { rewardId: number }): CostAndReward | RewardRecord[];
  [Idx.ONE_KEY_DRAW_TASK](args: { taskIds: number[] }): { rewardResult: RewardRecord[] };
  [Idx.BUY_GIFT](args: { rewardId: number }): Order;
}
