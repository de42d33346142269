import { rows } from '#tables/core/TableWriter';
import { CorpsSceretRankConfigLO } from '#tables/guildSecret/CorpsSceretRankConfigLO';

export default rows(CorpsSceretRankConfigLO, [
  { id: 1, rewards: '0_1_200,3_3_300' },
  { id: 2, rewards: '0_1_150,3_3_240' },
  { id: 3, rewards: '0_1_120,3_3_180' },
  { id: 4, rewards: '0_1_80,3_3_120' },
  { id: 11, rewards: '0_1_40,3_3_60' },
]);
