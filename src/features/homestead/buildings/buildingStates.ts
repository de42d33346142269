/** What can be done with a building. */
export const BuildingState = {
  /** Its price or its condition is not met. */
  LOCKED: -1,
  BUYABLE: 2,
  UPGRADABLE: 3,
  UNDER_CONSTRUCTION: 4,
  /** The building is in a queue, and goes on working. */
  UPGRADING: 5,
  HIGHEST: 6,
  /** The building can't be upgraded yet. */
  UNMET: 7,
} as const;
export type BuildingState = (typeof BuildingState)[keyof typeof BuildingState];

/** What its sign on the map says. */
export const MarkerState = { NONE: 1, UPGRADE: 2, HARVEST: 3, STATION: 4 } as const;
export type MarkerState = (typeof MarkerState)[keyof typeof MarkerState];

/** The pages of the building's window. */
export const BuildingPage = { FURNITURE: 0, UPGRADE: 1, STAFF: 2 } as const;
export type BuildingPage = (typeof BuildingPage)[keyof typeof BuildingPage];
