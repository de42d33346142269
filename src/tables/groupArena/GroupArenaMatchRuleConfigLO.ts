import { Int, table } from '../core/table';

/** What a battle against the opponent on offer in that slot is about. */
export const GroupArenaMatchRuleConfigLO = table('GroupArenaMatchRuleConfigLO', {
  id: Int,
  winIntegral: Int,
  /** What the beaten opponent gets; below 0. */
  loseIntegral: Int,
});
