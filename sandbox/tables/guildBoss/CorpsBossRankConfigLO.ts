import { rows } from '#tables/core/TableWriter';
import { CorpsBossRankConfigLO } from '#tables/guildBoss/CorpsBossRankConfigLO';

export default rows(CorpsBossRankConfigLO, [
  { id: 1, rewards: '0_1_500,3_3_500,2_1401_5' },
  { id: 2, rewards: '0_1_400,3_3_400,2_1401_4' },
  { id: 3, rewards: '0_1_300,3_3_300,2_1401_3' },
  { id: 4, rewards: '0_1_200,3_3_200,2_1401_2' },
  { id: 11, rewards: '0_1_100,3_3_100,2_1401_1' },
]);
