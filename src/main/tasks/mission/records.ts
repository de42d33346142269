import type { RewardRecord } from '#model/reward/RewardRecord';
import type { MissionModuleIdx as Idx } from '#net/protocol/MissionModuleIdx';
import type { TaskInfo } from '../records';

export interface MissionInfo {
  /** Server milliseconds; 0 or missing while the mission isn't started. */
  endTime?: number;
  /** Row of `MissionTaskInfoConfigLO`. */
  missionTaskId: number;
  taskVoList?: TaskInfo[];
}

export interface MissionDraw {
  /** The next mission; missing after the last one. */
  taskInfoVo?: MissionInfo | null;
  rewardResultList: RewardRecord[];
}

export interface MissionCommands {
  [Idx.GET_INFO](): MissionInfo | null;
  [Idx.START](): MissionInfo;
  [Idx.STOP](): MissionInfo;
  [Idx.DRAW_TASK_REWARD](): MissionDraw;
}
