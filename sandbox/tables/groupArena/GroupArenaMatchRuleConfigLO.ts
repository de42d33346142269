import { rows } from '#tables/core/TableWriter';
import { GroupArenaMatchRuleConfigLO } from '#tables/groupArena/GroupArenaMatchRuleConfigLO';

/** The first opponent on offer is the best. */
export default rows(GroupArenaMatchRuleConfigLO, [
  { id: 1, winIntegral: 30, loseIntegral: -15 },
  { id: 2, winIntegral: 20, loseIntegral: -10 },
  { id: 3, winIntegral: 10, loseIntegral: -5 },
]);
