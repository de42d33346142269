import { rows } from '#tables/core/TableWriter';
import { CorpsMathCorpsAchieveConfigLO } from '#tables/guildWar/CorpsMathCorpsAchieveConfigLO';

export default rows(
  CorpsMathCorpsAchieveConfigLO,
  [
    [1, '3_3_100,0_0_50000'],
    [2, '2_1103_10,3_3_120'],
    [4, '0_1_100,3_3_150'],
    [6, '2_1401_2,3_3_200'],
    [10, '0_1_200,2_1401_3'],
    [15, '0_1_300,2_1401_5'],
  ].map(([id, rewardList]) => ({ id: Number(id), name: `帮派赢得${id}轮`, rewardList: `${rewardList}` })),
);
