import { GameScreen } from '#engine/camera/GameScreen';
import { listensToTouches } from '#engine/input/hitTest';
import { TouchInput } from '#engine/input/TouchInput';
import { Director } from '#engine/scene/Director';
import type { Node, Point } from '#engine/scene/Node';
import { shownBelow } from './findShown';
import { middleOnScreen, placeOnScreen } from './middleOnScreen';

export interface Touchable {
  node: Node;
  /** Where a finger reaches it, in screen units. */
  at: Point;
}

/** A mask is covered in its middle, and so is a row by its button: these are reached near their edges. */
const EDGES = [
  [0.5, 0.08],
  [0.02, 0.5],
  [0.5, 0.92],
] as const;

/** Whatever a finger can reach now in these nodes, the topmost first. */
export function touchables(within: readonly Node[] = [Director.ins.root]): Touchable[] {
  return within
    .flatMap((root) => [...shownBelow(root), root])
    .filter(listensToTouches)
    .flatMap((node) => {
      const at = placeToReach(node);
      return at ? [{ node, at }] : [];
    });
}

function placeToReach(node: Node): Point | undefined {
  const middle = middleOnScreen(node);
  let cover = nodeAt(middle);
  if (cover === node) return middle;
  while (cover && cover !== node) cover = cover.parent;
  if (!cover && node.w < GameScreen.designWidth) return undefined;
  return EDGES.map(([x, y]) => ontoScreen(placeOnScreen(node, x, y))).find((place) => nodeAt(place) === node);
}

/** Nodes that take taps anywhere are larger than the screen: brings the place back onto it. */
function ontoScreen({ x, y }: Point): Point {
  const { visibleWidth, visibleHeight } = GameScreen;
  return { x: Math.min(Math.max(x, 1), visibleWidth - 1), y: Math.min(Math.max(y, 1), visibleHeight - 1) };
}

function nodeAt({ x, y }: Point): Node | null {
  const isOnScreen = x >= 0 && y >= 0 && x <= GameScreen.visibleWidth && y <= GameScreen.visibleHeight;
  return isOnScreen ? TouchInput.ins.nodeAt(x, y) : null;
}
