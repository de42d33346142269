// Module id and commands are our own numbers: a server's may differ.

/** The dark single dungeon. */
export const DarkSingleModuleIdx = {
  MODULE: 28,

  // Requests
  INFO: 1,
  ATTACK: 2,
  DAILY_DRAW: 3,
  ADVERTISEMENT: 4,
  ENTER: 5,
  KILL_MONSTER: 6,
  FINISH_WAVE: 7,
  CHOICE_MAP: 8,
  FINISH: 9,
  REFRESH_BOSS: 10,
} as const;
