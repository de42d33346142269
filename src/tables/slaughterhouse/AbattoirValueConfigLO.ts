import { Cost, constants, Int, Text } from '../core/table';

/** The slaughterhouse's costs and limits. */
export const AbattoirValueConfigLO = constants('AbattoirValueConfigLO', {
  /** Of a challenge and of a sweep: what the player owns of this stamina are the attempts left. */
  CHALLENGE_COST: Cost,
  /** Of other opponents. */
  REFRESH_COST: Cost,
  /** How often a day other opponents can be asked for. */
  REFRESH_LIMIT: Int,
  /** On offer at a time. */
  OPPONENT_SIZE: Int,
  /** Challenges in a week after which battles may be skipped. */
  ABATTOIR_IGNORE_TIMES: Int,
  /** Battles that the server remembers. */
  MAX_RECORD_SIZE: Int,
  MALL_ID: Text,
});
