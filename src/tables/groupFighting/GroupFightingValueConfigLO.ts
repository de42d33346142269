import { Cost, constants, Int, Text } from '../core/table';

/** Attempts, prices and limits of group fighting. */
export const GroupFightingValueConfigLO = constants('GroupFightingValueConfigLO', {
  /** Of a day. */
  ATTACK_FREE_TIMES: Int,
  /** Of a day, beyond the free ones. */
  ATTACK_TIMES: Int,
  /** Of one attack beyond the free ones. */
  COST_ITEMS: Cost,
  /** Opens the series of quick battles. */
  QUICK_CONDITION_ID: Text,
  SHOP_ID: Text,
  /** What fills the bar of a stage. */
  UP_STAGE_SCORE: Int,
});
