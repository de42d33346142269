import { constants, Float, Int, Text } from '../core/table';

/** The fighting platform's rules. Intervals are seconds. */
export const FightingPlatformGlobalSettingLO = constants('FightingPlatformGlobalSettingLO', {
  /** How many of group fighting's best are admitted. */
  GROUP_FIGHTING_GLORY_RANK_SIZE: Int,
  /** How many guess coins one window brings. */
  CURRENCY_MIN: Int,
  /** Seconds from a round's beginning until lineups are locked. */
  START_FIGHT_INTERVAL: Int,
  /** Seconds from a round's beginning until the fights begin. */
  START_BET_INTERVAL: Int,
  /** Seconds from the fights' beginning until the results are out. */
  SHOW_RESULT_INTERVAL: Int,
  /** How many times a bet is paid back, when the guess was right and when it was wrong. */
  CURRENT_BET_PARAM_WIN: Float,
  CURRENT_BET_PARAM_FAIL: Float,
  BET_ICON: Text,
  SHOP_ID: Text,
});
