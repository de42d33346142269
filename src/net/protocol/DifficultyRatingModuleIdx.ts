// Module id and commands are our own numbers: a server's may differ.

/** How hard a mode is for the player, next to the whole server. */
export const DifficultyRatingModuleIdx = {
  MODULE: 29,

  // Requests
  GET_RATE: 1,
} as const;
