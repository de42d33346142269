import { constants, Int, Reward } from '../core/table';

/** Friendly duels that are offered in the chat. */
export const SparValueConfigLO = constants('SparValueConfigLO', {
  /** Seconds from one invitation to the next. */
  CD_TIME_SECONDS: Int,
  /** How many spars pay in a day. */
  SPAR_DAILY_LIMIT_TIME: Int,
  /** The channel with the button for an invitation. */
  CHANNEL_ID: Int,
  SPAR_WIN_REWARD: Reward,
  SPAR_FAIL_REWARD: Reward,
});
