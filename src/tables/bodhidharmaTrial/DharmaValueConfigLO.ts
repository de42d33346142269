import { Cost, constants, Int, Text } from '../core/table';

/** The constants of the Bodhidharma trial. */
export const DharmaValueConfigLO = constants('DharmaValueConfigLO', {
  /** The condition that opens the trial. */
  CONDITION_ID: Text,
  /** How many waves below the best one a new run begins. */
  BACK_WAVE: Int,
  /** How often a day other martial arts can be borrowed, and how often for nothing. */
  DAILY_FRESH_NUM: Int,
  FREE_REFRESH_TIMES: Int,
  COST_ITEMS: Cost,
  /** The condition that lets the borrowed martial arts wear the player's moves. */
  ZHAOSHI_WEAR_CONDITIONID: Text,
  MALL_ID: Text,
});
