import { rows } from '#tables/core/TableWriter';
import { CorpsBossAssistFightConfigLO } from '#tables/guildBoss/CorpsBossAssistFightConfigLO';

export default rows(
  CorpsBossAssistFightConfigLO,
  [20, 40, 60, 80, 100].map((gold, index) => ({ id: index + 1, costItems: `0_1_${gold}` })),
);
