import { constants, Formula, Int, Lang, list, Text } from '../core/table';

/** The king battle's rules. Intervals are seconds after a phase has begun. */
export const KingBattleGlobalSettingLO = constants('KingBattleGlobalSettingLO', {
  CONDITION_ID: Text,
  START_BET_INTERVAL: Int,
  /** When bets close and the fights begin. */
  START_FIGHT_INTERVAL: Int,
  /** How many guess coins one draw brings. */
  CURRENCY_MIN: Int,
  WORSHIP_TIMES_LIMIT: Int,
  /** Gives the popularity from the coins on one side. */
  CURRENT_HOT_PARAM: Formula,
  /** Gives how many times a winning bet is paid, from the popularity. */
  CURRENT_BET_PARAM: Formula,
  KING_BATTLE_RANK_SIZE: Int,
  BET_ICON: Text,
  /** What the three tabs of the bracket are called. */
  TOP_BTN_NAME: list(Lang),
});
