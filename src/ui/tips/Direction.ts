/** Where tips stand beside the node that they explain. */
export const Direction = {
  LEFT_TO_BOTTOM: 'left_to_bottom',
  RIGHT_TO_BOTTOM: 'right_to_bottom',
  LEFT_TO_TOP: 'left_to_top',
  RIGHT_TO_TOP: 'right_to_top',
  LEFT: 'left',
  BOTTOM: 'bottom',
  TOP: 'top',
  RIGHT: 'right',
  CENTER: 'center',
  CENTER_TO_TOP: 'center_to_top',
  /** In the middle of the screen, wherever the node is. */
  CENTER_POINT: 'center_point',
} as const;
export type Direction = (typeof Direction)[keyof typeof Direction];
