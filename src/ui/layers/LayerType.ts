/** The layers of the screen from the lowest to the topmost. */
export const LayerType = {
  /** For maps. Hidden together with the two UI layers during battles. */
  MAP: 0,
  Installation: 1,
  /** For ordinary scenes and windows. */
  UI: 2,
  /** For windows above these, such as questions. */
  UI_UP: 3,
  BATTLE: 4,
  BATTLE_UP: 5,
  /** For alerts, messages and transitions. */
  MSG: 6,
  GUIDE: 7,
  /** For the loading sign. */
  LOADER: 8,
  /** Above all other views. The only layer left while the screen sleeps. */
  TOP: 9,
  MONSE: 10,
} as const;

export type LayerTypeValue = (typeof LayerType)[keyof typeof LayerType];
export type LayerName = keyof typeof LayerType;
