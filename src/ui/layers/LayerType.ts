/** The layers of the screen from the lowest to the topmost. */
export const LayerType = {
  /** Maps; hidden together with the two UI layers around battles. */
  MAP: 0,
  Installation: 1,
  /** Ordinary scenes and windows. */
  UI: 2,
  /** Windows over these, such as questions. */
  UI_UP: 3,
  BATTLE: 4,
  BATTLE_UP: 5,
  /** Alerts, messages and transitions. */
  MSG: 6,
  GUIDE: 7,
  /** The sign that something is loading. */
  LOADER: 8,
  /** Always on top; the one layer left while the screen sleeps. */
  TOP: 9,
  MONSE: 10,
} as const;

export type LayerTypeValue = (typeof LayerType)[keyof typeof LayerType];
export type LayerName = keyof typeof LayerType;
