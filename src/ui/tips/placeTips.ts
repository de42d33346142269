import type { Point } from '#engine/scene/Node';
import { clamp } from '#framework/core/numbers';
import { Direction } from './Direction';

interface Size {
  w: number;
  h: number;
}

/** The side towards the middle of the screen: beside a point on the right half the view stands on the left. */
export function chooseDirection({ x, y }: Point): Direction {
  if (x >= 0) return y < 0 ? Direction.LEFT_TO_TOP : Direction.LEFT_TO_BOTTOM;
  return y < 0 ? Direction.RIGHT_TO_TOP : Direction.RIGHT_TO_BOTTOM;
}

/** The centre of a view beside a point, measured from the middle of the screen. The view stays inside the screen. */
export function centerBeside(point: Point, view: Size, screen: Size, direction: Direction, targetHeight = 0): Point {
  const left = (view.w - screen.w) / 2;
  const right = -left;
  const below = Math.max(point.y - view.h / 2, -screen.h / 2);
  const above = Math.min(point.y + view.h / 2, screen.h / 2);
  const between = clamp(point.x, left, right);
  switch (direction) {
    case Direction.LEFT_TO_BOTTOM:
      return { x: Math.max(point.x - view.w / 2, left), y: below };
    case Direction.LEFT_TO_TOP:
      return { x: Math.max(point.x - view.w / 2, left), y: above };
    case Direction.RIGHT_TO_BOTTOM:
      return { x: Math.min(point.x + view.w / 2, right), y: below };
    case Direction.RIGHT_TO_TOP:
      return { x: Math.min(point.x + view.w / 2, right), y: above };
    case Direction.CENTER:
      return { x: between, y: point.y - view.h / 2 };
    case Direction.CENTER_TO_TOP:
      return { x: between, y: point.y + targetHeight / 2 };
    default:
      return { x: 0, y: 0 };
  }
}
