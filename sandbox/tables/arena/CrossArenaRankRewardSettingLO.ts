import { CrossArenaRankRewardSettingLO } from '#tables/arena/CrossArenaRankRewardSettingLO';
import { rows } from '#tables/core/TableWriter';

const BANDS = [
  { rank: 1, dayRewardId: '0_1_200,3_1_300', rewardId: '204_3_1,2_1401_5,0_1_1000,3_1_2000' },
  { rank: 2, dayRewardId: '0_1_160,3_1_260', rewardId: '204_2_1,2_1401_4,0_1_800,3_1_1600' },
  { rank: 3, dayRewardId: '0_1_140,3_1_240', rewardId: '204_2_1,2_1401_3,0_1_600,3_1_1400' },
  { rank: 4, dayRewardId: '0_1_120,3_1_200', rewardId: '204_2_1,2_1401_2,0_1_500,3_1_1200' },
  { rank: 11, dayRewardId: '0_1_90,3_1_160', rewardId: '2_1401_1,0_1_400,3_1_900' },
  { rank: 21, dayRewardId: '0_1_60,3_1_120', rewardId: '0_1_300,3_1_600' },
  { rank: 51, dayRewardId: '0_1_30,3_1_80', rewardId: '0_1_200,3_1_400' },
];

export default rows(
  CrossArenaRankRewardSettingLO,
  BANDS.map((band) => ({ id: band.rank, season: 1, ...band })),
);
