import type { RewardRecord } from '#model/reward/RewardRecord';
import type { MissionModuleIdx as Idx } from '#net/protocol/MissionModuleIdx';
import type { TaskInfo } from '../records';

export interface MissionInfo {
  /** Server milliseconds; 0 or absent while the mission waits to be started. */
  endTime?: number;
  /** Row of `MissionTaskInfoConfigLO`. */
  missionTaskId: number;
  taskVoList?: TaskInfo[];
}

export interface MissionDraw {
  /** The following mission; none after the last. */
  taskInfoVo?: MissionInfo | null;
  rewardResultList: RewardRecord[];
}

export interface MissionCommands {
  [Idx.GET_INFO](): MissionInfo | null;
  [Idx.START](): MissionInfo;
  [Idx.STOP](): MissionInfo;
  [Idx.DRAW_TASK_REWARD](): MissionDraw;
}
