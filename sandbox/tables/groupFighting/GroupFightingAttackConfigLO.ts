import { rows } from '#tables/core/TableWriter';
import { GroupFightingAttackConfigLO } from '#tables/groupFighting/GroupFightingAttackConfigLO';

const PRIZES: [attacks: number, rewardList: string][] = [
  [1, '0_0_8000'],
  [3, '3_1_50,0_0_12000'],
  [5, '3_1_60,0_1_20'],
  [10, '3_1_100,0_1_50,2_1003_1'],
];

export default rows(
  GroupFightingAttackConfigLO,
  PRIZES.map(([id, rewardList]) => ({ id, title: `今日论剑${id}场`, rewardList })),
);
