import { rows } from '#tables/core/TableWriter';
import { GroupFightingWinConfigLO } from '#tables/groupFighting/GroupFightingWinConfigLO';

const PRIZES: [wins: number, rewardList: string][] = [
  [1, '3_1_40'],
  [3, '3_1_80,0_1_30'],
  [5, '3_1_120,2_1003_1'],
];

export default rows(
  GroupFightingWinConfigLO,
  PRIZES.map(([id, rewardList]) => ({ id, title: `今日论剑获胜${id}场`, rewardList })),
);
