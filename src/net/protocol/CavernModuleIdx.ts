// Module id and commands are our own numbers: a server's may differ.

/** Cavern exploration. */
export const CavernModuleIdx = {
  MODULE: 70,

  // Requests
  GET_INFO: 1,
  ENTER_GAME: 2,
  MOVE: 3,
  CHOICE: 4,
  CHOICE_POINT_EVENT: 5,
  ENTER_NEXT: 6,
  DRAW_ADVERTISEMENT: 7,
} as const;
