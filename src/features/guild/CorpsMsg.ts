/** What `CorpsModule` tells. Lower layers know some of these by their text. */
export enum CorpsMsg {
  /** The guild's record has changed: name, declaration, how it takes newcomers. */
  CORPS_INFO_UP = 'CORPS_INFO_UP',
  /** The player's own record in the guild. */
  CORPS_MY_INFO_UP = 'CORPS_MY_INFO_UP',
  /** Members have come, gone or changed their rank. */
  CORPS_MENBERS_UP = 'CORPS_MENBERS_UP',
  CORPS_APPLY_UP = 'CORPS_APPLY_UP',
  /** Something has happened in the guild: views that show its log or what the members have given fetch it. */
  CORPS_LOG_UP = 'CORPS_LOG_UP',
  /** The player's own applications to guilds. */
  APPLY_INFO = 'APPLY_INFO',
  /** The player is in a guild, perhaps another than before. Every login of a member tells it, too. */
  CORPS_JOIN = 'CORPS_JOIN',
  /** The player is no longer in the guild. Models that hold data of it drop them. */
  CORPS_EXIT = 'CORPS_EXIT',
  CORPS_UP_LEVEL = 'CORPS_UP_LEVEL',
  /** The player has donated. */
  CORPS_EXP_UP = 'CORPS_EXP_UP',
  CORPS_ACTIVE_REWARD = 'CORPS_ACTIVE_REWARD',
  DAILY_CORPS_ACTIVE = 'DAILY_CORPS_ACTIVE',
  DAILY_TASK_FINISH = 'DAILY_TASK_FINISH',
  UPDATE_ICON = 'UPDATE_ICON',
  ZORE_HOUR = 'ZORE_HOUR',
}
