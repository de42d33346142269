import { constants, Int, Lang, Rewards, Text } from '../core/table';

/** The constants of the guild war. */
export const CorpsMatchValueConfigLO = constants('CorpsMatchValueConfigLO', {
  /** When rounds and seasons begin, as cron texts. */
  START_CRON: Text,
  SEASON_START_CRON: Text,
  /** Attacks that a player may lose in a round. */
  CHALLENGE_TIMES: Int,
  /** The condition that opens the war beside that of its function. */
  CONDITION_ID: Text,
  /** Fortresses that a guild may mark at once. */
  MAX_TAB_SIZE: Int,
  /** The chat's channel in which a mark calls the members. */
  CHANNEL_ID: Int,
  /** The picture beside war scores. */
  ICON_URL: Text,
  MIRROR_CORPS_NAME: Lang,
  MIRROR_PLAYER_NAME: Lang,
  /** The first of each is the chest for everybody on that side of a round. */
  WHEEL_WIN_REWARDS: Rewards,
  WHEEL_FAIL_REWARDS: Rewards,
});
