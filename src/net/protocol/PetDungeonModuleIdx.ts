// Module id and commands are our own numbers: a server's may differ.

/** The companion dungeon. */
export const PetDungeonModuleIdx = {
  MODULE: 61,

  // Requests
  ENTRY: 1,
  SELECT_SKILL: 2,
  NEXT_DAY: 3,
  EXPLORE: 4,
  FINISH_EVENT: 5,
  CHALLENGE: 6,
  SELECT_PACK_REWARD: 7,
  UPGRADE_ATTR: 8,
  DRAW_ACHIEVEMENT_REWARD: 9,
  SELECT_BUFF: 10,
  OPEN_BOX: 11,
  SELECT_PET: 12,
  GIVE_UP_CUR_EVENT: 13,
  SAVE_POINT: 14,
  SWITCH_SKILL: 15,
  RESET: 16,
  GET_MODULE_INFO: 17,
} as const;
