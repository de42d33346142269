/** The order of the game's cameras: a higher one draws later, over the others. */
export const CameraRenderPriority = {
  /** The idle battle on the main screen. */
  HANG_BATTLE: 16,
  BATTLE: 32,
  /** The maps of the homestead and of the companions' dungeon. */
  Installation: 33,
  UI_2D: 64,
} as const;
