import { Cost, constants, Int, Text } from '../core/table';

/** Constants of the guild's treasury and of the help among members. */
export const CorpsBusinessValueConfigLO = constants('CorpsBusinessValueConfigLO', {
  TREASURE_DESC: Text,
  /** The currency of the treasury; the price stands elsewhere. */
  TREASURE_COST: Cost,
  /** The guild's activity of a day from which on the treasury opens. */
  DAILY_CORPS_ACTIVE: Int,
  DAILY_MAX_BUY_TREASURE_TIMES: Int,
  /** How often a player may help in a day, and how often one request may be answered. */
  DAILY_ASSIST_MAX_TIMES: Int,
  MAX_BE_ASSIST_TIMES: Int,
});
