/** Ids of channels, and the other places where a notice may go. */
export enum ClientChannelType {
  TOTAL = 0,
  WORLD = 1,
  COUNTRY = 2,
  CORPS = 3,
  SYSTEM1 = 4,
  PRIVATE = 5,
  SYSTEM2 = 6,
  SYSTEM3 = 7,
  TEAM = 8,
  MAXHRON = 9,
  /** The banner. */
  POST_UP = -10,
  POST_DOWN = -11,
  POST_IMAGE_POP = 11,
  HORSE_RACE_LAMP = 12,
  SYSTEM_MESSAGE = 13,
  CROSS = 14,
}
