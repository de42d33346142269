import { constants, Int, Rewards, Text } from '../core/table';

/** The limits of the seek-way season. */
export const SeekWayValueConfigLO = constants('SeekWayValueConfigLO', {
  OPEN_CONDITION: Text,
  DAILY_FREE_CHALLENGE_TIMES: Int,
  DAILY_REFRESH_TIMES: Int,
  /** How many attacks can be bought in a day. */
  MAX_BUY_ATTACK_TIMES: Int,
  MAX_BUY_REFRESH_TIMES: Int,
  /** Attacks in a week after which battles may be skipped. */
  SEEK_WAY_IGNORE_TIMES: Int,
  BATTLE_RECORD_LIMIT: Int,
  /** Rewards that are shown before the season begins; the spelling is given. */
  PERVIEW_REWARD: Rewards,
});
