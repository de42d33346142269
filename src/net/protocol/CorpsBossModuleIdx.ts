// Module id and commands are our own numbers: a server's may differ.

/** The guild boss. */
export const CorpsBossModuleIdx = {
  MODULE: 79,

  // Requests
  GET_MODULE_INFO: 1,
  ASSIST_FIGHT: 2,
  CHALLENGE: 3,
  VIEW_BOX: 4,
  DRAW_BOX_REWARD: 5,
  DRAW_ACHIEVE_REWARD: 6,
  GET_RECORD: 7,

  // Pushes
  PUSH_OTHER_ASSIST_FIGHT: -1,
  PUSH_OTHER_CHALLENGE: -2,
} as const;
