// Module id and commands are our own numbers: a server's may differ.

/** The endless trial. */
export const EndlessModuleIdx = {
  MODULE: 52,

  // Requests
  OPEN_CHANCE: 1,
  CHALLENGE: 2,
  SELECT_BUFF: 3,
  GIVE_BUFF: 4,
  GET_SELECT_BUFFS: 5,
  DRAW_STAGE_REWARD: 6,
  SELECT_PRESETS: 7,
  ONE_KEY_SELECT: 8,
} as const;
