import type { RewardRecord } from '#model/reward/RewardRecord';
import type { BoundaryModuleIdx as Idx } from '#net/protocol/BoundaryModuleIdx';
import type { TaskInfos } from '../records';

export interface BoundaryInfo {
  current: number;
  taskInfos?: TaskInfos;
}

/** Task ids are sent as text. Every code from 0 up means success. */
export interface BoundaryCommands {
  [Idx.COMMON_RECEIVE_REWARDS](args: { taskId: string }): RewardRecord[];
  [Idx.COMMON_BOUNDARY_UPGRADE](): RewardRecord[] | null;
  [Idx.COMMAND_DAILY_DRAW](): unknown;
  [Idx.RECEIVE_ALL_TASK_REWARD](args: { taskSet: readonly string[] }): RewardRecord[];
}
