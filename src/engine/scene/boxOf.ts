import type { Placement } from './Placement';

/** A rectangle, y up. */
export interface Box {
  left: number;
  bottom: number;
  right: number;
  top: number;
}

/** The node's own rectangle, in its own space. */
export function boxOf({ w, h, anchor_X, anchor_Y }: Placement): Box {
  return { left: -w * anchor_X, bottom: -h * anchor_Y, right: w * (1 - anchor_X), top: h * (1 - anchor_Y) };
}
