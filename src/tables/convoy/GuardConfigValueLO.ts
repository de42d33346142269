import { Costs, constants, Int, list, Rewards, Text } from '../core/table';

/** The convoys' hours, counts and prices. */
export const GuardConfigValueLO = constants('GuardConfigValueLO', {
  /** The road is open from this hour of each day, and up to the other. */
  DAILY_OPEN_HOURS: Int,
  DAILY_END_HOURS: Int,
  /** Hours before the season in which a newcomer of the guild isn't qualified; 0 lets everybody in. */
  JOIN_COPRS_MIN_TIME: Int,
  /** Between two calls for escorts. */
  SUMMON_CD_MINUTE: Int,
  /** Convoys of a guild. */
  GUARD_MAX_TIMES: Int,
  CHALLENGE_COST: Costs,
  CHALLENGE_COST_CURRENCYS: list(Text),
  /** From one stronghold to the next. */
  DEUCE_MINUTE: Int,
  FACE_SLAPPING_CONDITION: Text,
  /** Notices of carts that were destroyed. */
  KILL_2_POST_ID: list(Int),
  PERVIEW_REWARD: Rewards,
  /** Guilds that take part. */
  QUALIFICATION_SIZE: Int,
  /** Of another grade of goods. */
  REFRESH_COST: Costs,
});
