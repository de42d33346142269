/** The sizes of the screen in design units. Views read them to place themselves. */
export const ScreenMetrics = {
  /** The size for which the game is drawn. The spelling is shared with data. */
  DesginW: 720,
  DesginH: 1280,
  /** What a notch and the bar at the lower edge take on screens that have them. */
  constantSafeTop: 80,
  constantSafeBottom: 48,
  isScreenFringe: false,
  safeTop: 0,
  safeBottom: 0,
  /** Wider than a phone. */
  isWideScreen: false,
  /** The stage: what the player sees of the game. */
  relStageW: 720,
  relStageH: 1280,
  /** The same with what a wide screen shows beside it. */
  RenderW: 720,
  RenderH: 1280,
  UISafeTop: 0,
  UISafeBottom: 0,
  /** The size of every layer: the stage without its insets. */
  uiWidth: 720,
  uiHeight: 1280,
  startX: 0,
  startY: 0,
};
