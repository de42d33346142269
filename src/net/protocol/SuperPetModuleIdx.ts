// All commands but DRAW_INCUBATE are our own numbers: a server's may differ.

/** Spirit pets. */
export const SuperPetModuleIdx = {
  MODULE: 66,

  // Requests
  INFO: 1,
  INCUBATE: 2,
  /** Rewards name it as their source, "66-3". */
  DRAW_INCUBATE: 3,
  OPEN_INCUBATE: 4,
  HANDBOOK_UP: 5,
  DRAW_GALLERY_REWARD: 6,
  SWALLOW: 7,
  SWALLOW_CONFIRM: 8,
  INHERIT: 9,
  LEVEL_UP: 10,
  BATTLE: 11,
  INCUBATE_SPEED_UP: 12,
  OPEN_PET_SKILL_SLOT: 13,
  SKILL_BOOK_LEARN: 14,
  SKILL_BOOK_SEAL: 15,
} as const;
