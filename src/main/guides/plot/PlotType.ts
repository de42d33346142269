/** How a line of a plot is shown. */
export const PlotType = {
  /** Shown in the dialogue box, beside a portrait. */
  NORMAL: 'NORMAL',
  /** Shown in a speech bubble. */
  BUBBLE: 'BUBBLE',
} as const;
