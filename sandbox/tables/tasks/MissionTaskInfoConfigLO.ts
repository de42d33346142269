import { rows } from '#tables/core/TableWriter';
import { MissionTaskInfoConfigLO } from '#tables/tasks/MissionTaskInfoConfigLO';

export default rows(MissionTaskInfoConfigLO, [
  { id: 1, rewardList: '0_1_300,2_1401_3,2_1304_3', openStoryId: 11, repeatStoryId: 12, failStoryId: 13 },
  { id: 2, rewardList: '0_1_500,2_1401_5,2_1301_2,2_1304_4', repeatStoryId: 12, failStoryId: 13 },
  { id: 3, rewardList: '0_1_800,2_1401_10,2_1302_1,2_1105_5', repeatStoryId: 12, failStoryId: 13 },
]);
