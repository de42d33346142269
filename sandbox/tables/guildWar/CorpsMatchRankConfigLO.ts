import { rows } from '#tables/core/TableWriter';
import { CorpsMatchRankConfigLO } from '#tables/guildWar/CorpsMatchRankConfigLO';

export default rows(CorpsMatchRankConfigLO, [
  { id: 1, rewards: '202_5_1,0_1_800,3_3_800,2_1401_8' },
  { id: 2, rewards: '0_1_600,3_3_600,2_1401_6' },
  { id: 3, rewards: '0_1_500,3_3_500,2_1401_5' },
  { id: 4, rewards: '0_1_300,3_3_300,2_1401_3' },
  { id: 11, rewards: '0_1_150,3_3_150,2_1401_1' },
]);
