import { Cost, constants, Int, Text } from '../core/table';

/** Attempts, prices and limits of group fighting. */
export const GroupFightingValueConfigLO = constants('GroupFightingValueConfigLO', {
  /** Free attacks of a day. */
  ATTACK_FREE_TIMES: Int,
  /** Attacks of a day beyond the free ones. */
  ATTACK_TIMES: Int,
  /** The cost of one attack beyond the free ones. */
  COST_ITEMS: Cost,
  /** The condition that opens the series of quick battles. */
  QUICK_CONDITION_ID: Text,
  SHOP_ID: Text,
  /** The score that fills the bar of a stage. */
  UP_STAGE_SCORE: Int,
});
