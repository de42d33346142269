import { Costs, constants, Float, Int, Lang } from '../core/table';

/** Counts, times and prices of the escort. */
export const EscortGlobalSettingLO = constants('EscortGlobalSettingLO', {
  /** How many escorts a day has. */
  INIT_ESCORT_COUNT: Int,
  INIT_ROB_COUNT: Int,
  /** Minutes from one stronghold to the next. */
  DEUCE_MINUTE: Int,
  /** The share of a load that a robber takes. */
  ROB_WIN_REWARDRADIO: Float,
  /** How many lines the log holds. */
  MAX_EVENT_SIZE: Int,
  /** The quality that the one-key refresh brings. */
  RED_QUALITY: Int,
  ONE_KEY_ORANGE_COST: Costs,
  /** The cost of arriving at once. */
  SPEED_COST: Costs,
  DOUBLE_REWARD_RADIO: Float,
  CHOOSE_DESC: Lang,
});
