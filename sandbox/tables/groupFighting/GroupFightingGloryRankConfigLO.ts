import { rows } from '#tables/core/TableWriter';
import { GroupFightingGloryRankConfigLO } from '#tables/groupFighting/GroupFightingGloryRankConfigLO';

const BANDS: [id: number, rewardList: string][] = [
  [1, '204_5_1,2_1401_5,0_1_1000,3_1_2000'],
  [2, '204_5_1,2_1401_4,0_1_800,3_1_1600'],
  [3, '204_5_1,2_1401_3,0_1_600,3_1_1400'],
  [4, '2_1401_2,0_1_500,3_1_1200'],
  [11, '2_1401_1,0_1_400,3_1_900'],
  [33, '0_1_200,3_1_500'],
];

export default rows(
  GroupFightingGloryRankConfigLO,
  BANDS.map(([id, rewardList]) => ({ id, rewardList })),
);
