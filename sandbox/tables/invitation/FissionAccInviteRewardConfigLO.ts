import { rows } from '#tables/core/TableWriter';
import { FissionAccInviteRewardConfigLO } from '#tables/invitation/FissionAccInviteRewardConfigLO';

export default rows(FissionAccInviteRewardConfigLO, [
  { id: 1, rewards: '0_1_100' },
  { id: 2, rewards: '2_1304_3' },
  { id: 3, rewards: '2_1401_2' },
  { id: 5, rewards: '2_1103_5' },
  { id: 8, rewards: '2_1003_2' },
  { id: 12, rewards: '2_1302_2' },
  { id: 20, rewards: '2_1602_1' },
]);
