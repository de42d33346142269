/** The dice board. */
export const RichManModuleIdx = {
  MODULE: 93,

  // Requests
  GET_INFO: 1,
  THROW_DICE: 2,
  BATTLE: 3,
  IGNORE: 4,
  DRAW: 5,
  DRAW_FUND: 6,
} as const;
