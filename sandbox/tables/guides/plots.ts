/** The stories of the main line, each told when its task begins. */
export const Plot = {
  FAREWELL: 1,
  REALM: 2,
  FIRST_BOSS: 21,
  FIRST_DRAW: 22,
  RAISING: 23,
  ANGER: 24,
  SPEED: 25,
  FIRST_DEFEAT: 26,
  SWEEP: 27,
  COMPANION: 28,
  END_OF_ROAD: 29,
} as const;
