import { Int, Rewards, table } from '../core/table';

/** Missions, with the plots of their start, their repetition and their failure. */
export const MissionTaskInfoConfigLO = table('MissionTaskInfoConfigLO', {
  id: Int,
  rewardList: Rewards,
  openStoryId: Int,
  repeatStoryId: Int,
  failStoryId: Int,
});
