import { dict, Float, Int, table } from '../core/table';

/** What a guild gets in the next round when so many members, which is the id, have attacked in this one. */
export const CorpsMathJoinBuffConfigLO = table('CorpsMathJoinBuffConfigLO', {
  id: Int,
  unitValueMap: dict(Float),
  unitRateMap: dict(Float),
});
