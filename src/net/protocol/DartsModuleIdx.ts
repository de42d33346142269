/** Hidden weapons. */
export const DartsModuleIdx = {
  MODULE: 56,

  // Requests
  INFO: 1,
  LOTTERY: 2,
  DEPLOY: 3,
  PRESET: 4,
  LEVEL_UP: 5,
  COMPOSITE: 6,
  COMPOSITE_FRAGMENT: 7,
} as const;
