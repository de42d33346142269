import { rows } from '#tables/core/TableWriter';
import { AbattoirRankStageRewardConfigLO } from '#tables/slaughterhouse/AbattoirRankStageRewardConfigLO';

const STAGES: [range: number[], rewards: string][] = [
  [[1], '0_1_1000,2_1401_5'],
  [[2], '0_1_800,2_1401_4'],
  [[3], '0_1_600,2_1401_3'],
  [[4, 10], '0_1_400,2_1401_2'],
  [[11, 20], '0_1_300,2_1401_1'],
  [[21, 30], '0_1_200,3_1_300'],
  [[31, 50], '0_1_150,3_1_200'],
  [[51, 0], '0_1_100,3_1_100'],
];
/** A place behind everybody. */
const LAST = 9999;

export default rows(
  AbattoirRankStageRewardConfigLO,
  STAGES.map(([range, rewards]) => {
    const [place = 0, last] = range;
    return { id: last === undefined ? place : last > 0 ? last + 1 : LAST, range, rewards };
  }),
);
