import { Costs, constants, Int, list, Rewards, Text } from '../core/table';

/** The convoys' hours, counts and prices. */
export const GuardConfigValueLO = constants('GuardConfigValueLO', {
  /** The hours of each day between which the road is open. */
  DAILY_OPEN_HOURS: Int,
  DAILY_END_HOURS: Int,
  /** Hours before the season in which a newcomer of the guild isn't qualified; 0 lets everybody in. */
  JOIN_COPRS_MIN_TIME: Int,
  /** Minutes between two calls for escorts. */
  SUMMON_CD_MINUTE: Int,
  /** How many convoys a guild can send. */
  GUARD_MAX_TIMES: Int,
  CHALLENGE_COST: Costs,
  CHALLENGE_COST_CURRENCYS: list(Text),
  /** Minutes from one stronghold to the next. */
  DEUCE_MINUTE: Int,
  FACE_SLAPPING_CONDITION: Text,
  /** Notices of carts that were destroyed. */
  KILL_2_POST_ID: list(Int),
  PERVIEW_REWARD: Rewards,
  /** How many guilds take part. */
  QUALIFICATION_SIZE: Int,
  /** The cost of another grade of goods. */
  REFRESH_COST: Costs,
});
