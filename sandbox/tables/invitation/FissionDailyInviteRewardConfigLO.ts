import { rows } from '#tables/core/TableWriter';
import { FissionDailyInviteRewardConfigLO } from '#tables/invitation/FissionDailyInviteRewardConfigLO';

export default rows(FissionDailyInviteRewardConfigLO, [
  { id: 1, rewards: '0_1_20' },
  { id: 2, rewards: '2_1002_2' },
  { id: 3, rewards: '2_1303_1' },
  { id: 4, rewards: '2_1401_1' },
]);
