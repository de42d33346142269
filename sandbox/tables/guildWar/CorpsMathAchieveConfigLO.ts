import { rows } from '#tables/core/TableWriter';
import { CorpsMathAchieveConfigLO } from '#tables/guildWar/CorpsMathAchieveConfigLO';

export default rows(
  CorpsMathAchieveConfigLO,
  [
    [1, '3_3_50,0_0_20000'],
    [3, '2_1103_5,3_3_80'],
    [6, '0_1_60,3_3_100'],
    [10, '2_1401_1,3_3_150'],
    [20, '0_1_120,2_1103_20'],
    [40, '2_1401_3,3_3_300'],
    [80, '0_1_300,2_1401_5'],
  ].map(([id, rewardList]) => ({ id: Number(id), name: `击败${id}名守将`, rewardList: `${rewardList}` })),
);
