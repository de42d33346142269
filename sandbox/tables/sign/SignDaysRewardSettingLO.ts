import { rows } from '#tables/core/TableWriter';
import { SignDaysRewardSettingLO } from '#tables/sign/SignDaysRewardSettingLO';

export default rows(SignDaysRewardSettingLO, [
  { id: 3, rewards: '0_1_100,2_1102_30' },
  { id: 7, rewards: '2_1401_3,0_0_50000' },
  { id: 15, rewards: '2_1105_3,2_1401_5,0_1_200' },
  { id: 28, rewards: '2_1604_1,2_1401_10,0_1_500' },
]);
