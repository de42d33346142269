import type { Placement } from './Placement';

/** A rectangle, y up. */
export interface Box {
  left: number;
  bottom: number;
  right: number;
  top: number;
}

/** The node's rectangle in its own space. Code that needs it every frame passes the same `box` again. */
export function boxOf({ place }: Placement, box: Box = { left: 0, bottom: 0, right: 0, top: 0 }): Box {
  const { w, h, anchorX, anchorY } = place;
  box.left = -w * anchorX;
  box.bottom = -h * anchorY;
  box.right = w * (1 - anchorX);
  box.top = h * (1 - anchorY);
  return box;
}
