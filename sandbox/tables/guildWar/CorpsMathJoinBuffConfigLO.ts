import { rows } from '#tables/core/TableWriter';
import { CorpsMathJoinBuffConfigLO } from '#tables/guildWar/CorpsMathJoinBuffConfigLO';

export default rows(CorpsMathJoinBuffConfigLO, [
  { id: 5, unitValueMap: { HP: 0.02 } },
  { id: 10, unitValueMap: { HP: 0.04, ATTACK: 0.02 } },
  { id: 15, unitValueMap: { HP: 0.06, ATTACK: 0.04 } },
  { id: 20, unitValueMap: { HP: 0.08, ATTACK: 0.06 }, unitRateMap: { CRITICAL: 0.03 } },
  { id: 30, unitValueMap: { HP: 0.1, ATTACK: 0.08 }, unitRateMap: { CRITICAL: 0.05 } },
]);
