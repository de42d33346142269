// Module id and commands are our own numbers: a server's may differ.

/** The evil valley. */
export const EvilValleyModuleIdx = {
  MODULE: 71,

  // Requests
  ATTACK: 1,
  SWEEP: 2,
  DRAW_PERSON_ACHIEVEMENT: 3,
  DRAW_SERVICE_ACHIEVEMENT: 4,
  GET_LINEUP_INFO: 5,
  GET_GLOBAL_INFO: 6,

  // Pushes
  PUSH_MAX_STAR_NUM_CHANGE: -1,
} as const;
