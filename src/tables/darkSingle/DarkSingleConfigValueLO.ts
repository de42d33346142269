import { Cost, constants, Int, list, Text } from '../core/table';

/** The constants of the dark dungeon. Times are seconds. */
export const DarkSingleConfigValueLO = constants('DarkSingleConfigValueLO', {
  /** The cost of one attempt at the multiple 1. */
  DARK_SINGLE_COST: Cost,
  DARK_SINGLE_DURATION: Int,
  DARK_SINGLE_BOSS_DURATION: Int,
  /** The energy that brings the boss. */
  DARK_SINGLE_ELITE_PROGRESS: Int,
  /** How many stages below the frontier may be chosen; 0 for all. */
  DARK_SINGLE_LIMIT: Int,
  LEVEL_REVIVE_TIMES: Int,
  MULTIPLES_SWITCH_LIST: list(Int),
  RANDOM_MAPS: list(Text),
});
