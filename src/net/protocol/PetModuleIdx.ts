// Module id and commands are our own numbers: a server's may differ.

/** Companions. */
export const PetModuleIdx = {
  MODULE: 15,

  // Requests
  PET_EAT_EXP: 1,
  PET_BATTLE: 2,
  PET_BUY_CELL: 3,
  PET_REFRESH: 4,
  PET_WISH: 5,
  PET_RELEASE: 6,
  PET_RESET: 7,
  PET_SWALLOW: 8,
  PET_UPGRADE: 9,
  PET_TRAMMEL: 10,
  PET_LOCK: 11,
  SOUL_LEVEL_UP: 12,
  SOUL_UNLOCK_SLOT: 13,
  SELECT_SKILL: 14,
  SELECT_GOD_PET: 15,
  ASSIST_PETS: 16,
  DRAW_COMMON_EXP: 17,
  SUCCINCT_LOCK: 18,
  SUCCINCT: 19,
  SUCCINCT_OPERATION: 20,
  DRAW_ACHIEVEMENT_REWARD: 21,
  GET_ACHIEVEMENT_INFO: 22,
  COMPOSITE_FRAGMENT: 23,

  // Pushes
  PUSH_ACHIEVEMENT: -1,
} as const;
