import { rows } from '#tables/core/TableWriter';
import { AbattoirDailyRankRewardConfigLO } from '#tables/slaughterhouse/AbattoirDailyRankRewardConfigLO';

const BANDS: [rank: number, rewards: string][] = [
  [1, '0_1_200,3_1_300'],
  [2, '0_1_160,3_1_260'],
  [3, '0_1_140,3_1_240'],
  [4, '0_1_120,3_1_200'],
  [11, '0_1_90,3_1_160'],
  [21, '0_1_60,3_1_120'],
  [51, '0_1_30,3_1_80'],
];

export default rows(
  AbattoirDailyRankRewardConfigLO,
  BANDS.map(([id, rewards]) => ({ id, rewards })),
);
