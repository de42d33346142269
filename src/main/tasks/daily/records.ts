import type { RewardRecord } from '#model/reward/RewardRecord';
import type { DailyModuleIdx as Idx } from '#net/protocol/DailyModuleIdx';
import type { TaskInfos } from '../records';

export interface DailyInfo {
  /** Missing while the points are 0. */
  dailyScore?: number;
  weeklyScore?: number;
  /** Ids of the point rewards that were drawn. */
  scoreRewards?: number[];
  weeklyScoreRewards?: number[];
  taskInfos?: TaskInfos;
  weeklyTaskInfoMap?: Record<number, { id: number; finish: boolean; draw: boolean; eventId: number }>;
}

export interface DailyCommands {
  [Idx.GET_INFO](): DailyInfo;
  [Idx.DRAW_ACHIEVE_REWARD](args: { ids: readonly number[] }): RewardRecord[];
  [Idx.DRAW_SCORE_REWARD](args: { dailyRewardIds: readonly number[] }): RewardRecord[];
  [Idx.DRAW_WEEK_TASK_REWARD](args: { configIds: readonly number[] }): RewardRecord[];
  [Idx.DRAW_WEEKLY_SCORE_REWARD](args: { configIds: readonly number[] }): RewardRecord[];
}
