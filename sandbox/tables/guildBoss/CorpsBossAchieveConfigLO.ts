import { rows } from '#tables/core/TableWriter';
import { CorpsBossAchieveConfigLO } from '#tables/guildBoss/CorpsBossAchieveConfigLO';

export default rows(CorpsBossAchieveConfigLO, [
  { id: 50_000, rewards: '0_0_20000' },
  { id: 200_000, rewards: '2_1103_10' },
  { id: 500_000, rewards: '0_1_50' },
  { id: 1_000_000, rewards: '2_1401_1' },
  { id: 2_000_000, rewards: '0_1_100' },
  { id: 4_000_000, rewards: '2_1401_3' },
]);
