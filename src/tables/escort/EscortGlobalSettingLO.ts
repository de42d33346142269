import { Costs, constants, Float, Int, Lang } from '../core/table';

/** Counts, times and prices of the escort. */
export const EscortGlobalSettingLO = constants('EscortGlobalSettingLO', {
  /** Of a day. */
  INIT_ESCORT_COUNT: Int,
  INIT_ROB_COUNT: Int,
  /** From one stronghold to the next. */
  DEUCE_MINUTE: Int,
  /** The share of a load that a robber takes. */
  ROB_WIN_REWARDRADIO: Float,
  /** Lines of the log. */
  MAX_EVENT_SIZE: Int,
  /** What the one-key refresh brings. */
  RED_QUALITY: Int,
  ONE_KEY_ORANGE_COST: Costs,
  /** Of an arrival at once. */
  SPEED_COST: Costs,
  DOUBLE_REWARD_RADIO: Float,
  CHOOSE_DESC: Lang,
});
