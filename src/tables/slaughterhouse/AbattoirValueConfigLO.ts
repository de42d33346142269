import { Cost, constants, Int, Text } from '../core/table';

/** The slaughterhouse's costs and limits. */
export const AbattoirValueConfigLO = constants('AbattoirValueConfigLO', {
  /** The cost of a challenge and of a sweep. What the player owns of this stamina are the attempts left. */
  CHALLENGE_COST: Cost,
  /** The cost of other opponents. */
  REFRESH_COST: Cost,
  /** How often a day other opponents can be asked for. */
  REFRESH_LIMIT: Int,
  /** How many opponents are on offer at a time. */
  OPPONENT_SIZE: Int,
  /** Challenges in a week after which battles may be skipped. */
  ABATTOIR_IGNORE_TIMES: Int,
  /** How many battles the server remembers. */
  MAX_RECORD_SIZE: Int,
  MALL_ID: Text,
});
