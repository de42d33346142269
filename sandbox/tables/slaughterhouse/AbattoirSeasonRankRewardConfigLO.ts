import { rows } from '#tables/core/TableWriter';
import { AbattoirSeasonRankRewardConfigLO } from '#tables/slaughterhouse/AbattoirSeasonRankRewardConfigLO';

const BANDS: [rank: number, rewards: string][] = [
  [1, '2_1401_5,0_1_1000,3_1_2000'],
  [2, '2_1401_4,0_1_800,3_1_1600'],
  [3, '2_1401_3,0_1_600,3_1_1400'],
  [4, '2_1401_2,0_1_500,3_1_1200'],
  [11, '2_1401_1,0_1_400,3_1_900'],
  [21, '0_1_300,3_1_600'],
  [51, '0_1_200,3_1_400'],
];

export default rows(
  AbattoirSeasonRankRewardConfigLO,
  BANDS.map(([id, rewards]) => ({ id, rewards })),
);
