import { Costs, constants, Float, Int, Lang, Text } from '../core/table';

export const HangConfigValueLO = constants('HangConfigValueLO', {
  /** The block after which the first gift is offered. */
  PLOT_POINTID: Int,
  /** Below this block every win closes the list of stages. From there on, one in `CLOSE_MAINLINE_INTETVAL` does. */
  CLOSE_MAINLINE_VIEW_CONDITION: Int,
  CLOSE_MAINLINE_INTETVAL: Int,
  /** Seconds in which a block yields its `idleEnemyReward`. */
  IDLE_SETTLE_TIME: Int,
  /** Minutes away above which the reward is shown, and up to which it grows. */
  MINI_OFFLINE_IDLE_MINUTE: Int,
  MAX_OFFLINE_IDLE_MINUTE: Int,
  /** The monthly card that makes the reward grow for longer. */
  HANG_OFFLINE_CHARGE_TYPE: Text,
  /** Two texts joined by "_". */
  HANG_OFFLINE_DESC: Lang,
  HANG_OFFLINE_ICON: Text,
  /** Free sweeps a day. */
  FREE_SWEEP_TIMES: Int,
  HANG_BUY_SWEEP_NUM: Int,
  /** The prices of further sweeps, one for each purchase of a day. */
  BUY_SWEEP_COST: Costs,
  SWEEP_REWARD_HOURS: Float,
  HANG_SWEEP_CONDITION: Text,
  OPEN_AUTO_HANG_FIGHT: Text,
  /** Seconds in which the warning of a boss fades. */
  MAIN_AUTO_ATTACK_BOSS_HIDE: Float,
  DAILY_EQUIP_BUILD_NUM: Int,
});
