import { constants, Float, Int, list, Rewards, Text } from '../core/table';

/** Constants of the world boss. */
export const FamousConfigSettingLO = constants('FamousConfigSettingLO', {
  START_CRON: Text,
  /** Minutes by which the preparation begins before the time that the server names. */
  FAMOUS_BOSS_PREPARE_TIME: Int,
  /** Challenges of a day. */
  BOSS_ATTACK_TIMES: Int,
  /** Robberies of a day. */
  ATTACK_PLAYER_TIMES: Int,
  /** Milliseconds for which nobody can rob the same player again. */
  PLAYER_DEFEND_CD: Int,
  /** Minutes after the start at which the next phase of the fight begins. */
  BOSS_ATTACK_PHASE_TIME: list(Int),
  /** What a hit earns in each phase, as a factor. */
  BOSS_ATTACK_PHASE_RATE: list(Float),
  /** Minutes from the end of the event to the auction. */
  AUCTION_DELAY_TIME_MINUTE: Int,
  /** The condition that opens the event to a player. */
  OPEN_FAMOUS: Text,
  /** The text that says why nobody can enter now. */
  OPEN_TIPS: Text,
  TOFACE_PREVIEW_REWARDS: Rewards,
  /** The chat channel of the auction. */
  FAMOUS_BOSS_CHANNEL_ID: Int,
});
