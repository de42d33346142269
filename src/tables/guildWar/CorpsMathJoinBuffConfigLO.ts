import { dict, Float, Int, table } from '../core/table';

/** What a guild gets in the next round by the number of members who have attacked in this one, which is the id. */
export const CorpsMathJoinBuffConfigLO = table('CorpsMathJoinBuffConfigLO', {
  id: Int,
  unitValueMap: dict(Float),
  unitRateMap: dict(Float),
});
