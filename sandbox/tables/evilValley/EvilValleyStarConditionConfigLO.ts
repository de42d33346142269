import { rows } from '#tables/core/TableWriter';
import { EvilValleyStarConditionConfigLO } from '#tables/evilValley/EvilValleyStarConditionConfigLO';
import { QUICK_SECONDS, StarCondition } from './valley';

export default rows(EvilValleyStarConditionConfigLO, [
  { id: StarCondition.QUICK, desc: `${QUICK_SECONDS}秒内获胜` },
  { id: StarCondition.HEALTHY, desc: '获胜时我方无人倒下' },
]);
