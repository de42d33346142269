import { Cost, constants, Int, Lang, Text } from '../core/table';

/** Attempts, prices and texts of the group arena. */
export const GroupArenaValueConfigLO = constants('GroupArenaValueConfigLO', {
  /** The condition that opens the arena beside the function's own. */
  OPEN_CONDITION_ID: Text,
  /** How often a day the opponents can be changed: for nothing, and in all. */
  FREE_REFRESH: Int,
  TOTAL_REFRESH: Int,
  REFRESH_COSTS: Cost,
  CHALLENGE_COSTS: Cost,
  /** How often a week a player can worship. */
  WORSHIP_LIMIT: Int,
  /** Challenges of a week after which a player may skip the battles. */
  GROUP_ARENA_IGNORE_TIMES: Int,
  /** The row of `GoodsSettingLO` that sells what a challenge costs. */
  BUY_ITEMS_ID: Int,
  /** The rules, with markup. */
  GROUP_ARENA_DESC: Lang,
  /** What the ranking of the very best is called, and who enters it. */
  SENIOR_RANK_NAME: Lang,
  SENIOR_RANK_DESC: Lang,
});
