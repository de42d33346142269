import { GameScreen } from '#engine/camera/GameScreen';
import { listensToTouches } from '#engine/input/hitTest';
import { TouchInput } from '#engine/input/TouchInput';
import { Director } from '#engine/scene/Director';
import type { Node, Point } from '#engine/scene/Node';
import { shownBelow } from './findShown';
import { placeOnScreen } from './middleOnScreen';

export interface Touchable {
  node: Node;
  /** Where a finger reaches it, in screen units. */
  at: Point;
}

/** The middle first; a mask is covered there, and is reached near its edges. */
const SHARES = [
  [0.5, 0.5],
  [0.5, 0.08],
  [0.02, 0.5],
  [0.5, 0.92],
] as const;

/** Whatever a finger can reach now, the topmost first. */
export function touchables(): Touchable[] {
  return shownBelow(Director.ins.root)
    .filter(listensToTouches)
    .flatMap((node) => {
      const at = SHARES.map(([x, y]) => placeOnScreen(node, x, y)).find((place) => reaches(place, node));
      return at ? [{ node, at }] : [];
    });
}

function reaches({ x, y }: Point, node: Node): boolean {
  const isOnScreen = x >= 0 && y >= 0 && x <= GameScreen.visibleWidth && y <= GameScreen.visibleHeight;
  return isOnScreen && TouchInput.ins.nodeAt(x, y) === node;
}
