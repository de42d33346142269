import { SUBJECTS } from '#features/quiz/AnsweringHelper';
import { rows } from '#tables/core/TableWriter';
import { AnsweringRankRewardConfigLO } from '#tables/quiz/AnsweringRankRewardConfigLO';

const BANDS = [
  { rank: 1, rewards: '203_3_1,2_1401_3,0_1_300,2_1003_3,2_1102_20' },
  { rank: 2, rewards: '2_1401_2,0_1_240,2_1003_2,2_1102_16' },
  { rank: 3, rewards: '2_1401_1,0_1_200,2_1003_2,2_1102_12' },
  { rank: 4, rewards: '0_1_150,2_1003_1,2_1102_10' },
  { rank: 11, rewards: '0_1_100,2_1102_8' },
  { rank: 21, rewards: '0_1_60,2_1102_5' },
  { rank: 51, rewards: '0_1_30,2_1102_3' },
];

export default rows(
  AnsweringRankRewardConfigLO,
  SUBJECTS.flatMap((type, group) => BANDS.map((band) => ({ id: 100 * group + band.rank, type, ...band }))),
);
