/** Sizes of the screen in design units, which views use to place themselves. */
export const ScreenMetrics = {
  /** The size for which the game is designed. The odd spelling is shared with data. */
  DesginW: 720,
  DesginH: 1280,
  /** The height of a notch and of the bar at the lower edge, on screens that have them. */
  constantSafeTop: 80,
  constantSafeBottom: 48,
  isScreenFringe: false,
  safeTop: 0,
  safeBottom: 0,
  /** True for screens that are wider than a phone's. */
  isWideScreen: false,
  /** Size of the stage, which is the part of the game that the player sees. */
  relStageW: 720,
  relStageH: 1280,
  /** Size of the stage, including what a wide screen shows beside it. */
  RenderW: 720,
  RenderH: 1280,
  UISafeTop: 0,
  UISafeBottom: 0,
  /** Size of every layer: the stage without its insets. */
  uiWidth: 720,
  uiHeight: 1280,
  startX: 0,
  startY: 0,
};
