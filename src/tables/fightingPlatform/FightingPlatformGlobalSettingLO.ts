import { constants, Float, Int, Text } from '../core/table';

/** The fighting platform's rules. Intervals are seconds. */
export const FightingPlatformGlobalSettingLO = constants('FightingPlatformGlobalSettingLO', {
  /** So many of group fighting's best are admitted. */
  GROUP_FIGHTING_GLORY_RANK_SIZE: Int,
  /** Guess coins of one window. */
  CURRENCY_MIN: Int,
  /** Lineups are locked, counted from a round's beginning. */
  START_FIGHT_INTERVAL: Int,
  /** The fights begin, also counted from the round's beginning. */
  START_BET_INTERVAL: Int,
  /** The results are out, counted from the fights' beginning. */
  SHOW_RESULT_INTERVAL: Int,
  /** How many times a bet is paid back, when the guess was right and when it was wrong. */
  CURRENT_BET_PARAM_WIN: Float,
  CURRENT_BET_PARAM_FAIL: Float,
  BET_ICON: Text,
  SHOP_ID: Text,
});
