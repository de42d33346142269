import { Cost, constants, Int, Text } from '../core/table';

/** The constants of the rune bosses. */
export const RuneDungeonCrossValueConfigLO = constants('RuneDungeonCrossValueConfigLO', {
  /** Cron texts; the spelling is the data's. */
  START_CORN: Text,
  SETTLE_CORN: Text,
  /** The thing as which a challenge is shown. */
  CHALLENGE_ITEM: Cost,
  BUY_CHALLENGE_ITEM_COST: Cost,
  /** How many challenges can be bought a day; 0 for no limit. */
  BUY_CHALLENGE_ITEM_TIMES_LIMIT: Int,
  DAILY_FREE_TIMES: Int,
});
