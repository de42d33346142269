import { constants, Int, Text } from '../core/table';

/** How often a player can fight for a bounty. */
export const TeamDungeonValueConfigLO = constants('TeamDungeonValueConfigLO', {
  /** Attempts that are added every morning. */
  BATTLE_TIMES_DAILY: Int,
  /** The most attempts that can be saved up. */
  BATTLE_TIMES_LIMIT: Int,
  /** Battles in a week that a player without attempts can help in. */
  HELP_TIMES: Int,
  /** Seconds to roll for the extra reward. */
  ROLL_ABANDON_TIME: Int,
  MALL_ID: Text,
});
