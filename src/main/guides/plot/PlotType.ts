/** How a line of a plot is shown. */
export const PlotType = {
  /** In the dialogue box, beside a portrait. */
  NORMAL: 'NORMAL',
  /** In a speech bubble. */
  BUBBLE: 'BUBBLE',
} as const;
