import type { UITouch } from '../input/UITouch';
import type { Component } from '../scene/Component';
import type { Node } from '../scene/Node';

/** After scrolling, the player looks at the content for this long, and nothing else should move it. */
export const BROWSE_SECONDS = 5;

/** A component whose content a finger can move. */
export interface Scroller extends Component {
  /** Whether a finger is moving the content, or did so a moment ago. */
  readonly isBrowsed: boolean;
  /** Takes the finger from what it has pressed, if the content can move in its direction. */
  takeOver(touch: UITouch): boolean;
  /** Moves the content by a step of the mouse wheel, to the right and downwards. False if it is at its end. */
  scrollBy(x: number, y: number): boolean;
}

/** Passes a finger on to the nearest scroll view around the node that can move in its direction. */
export function offerToOuterScroller(node: Node, touch: UITouch): boolean {
  for (let parent = node.parent; parent; parent = parent.parent) {
    for (const component of parent.components) {
      if ('takeOver' in component && (component as Scroller).takeOver(touch)) return true;
    }
  }
  return false;
}

/** Whether the player is browsing any scroll view that contains the node. */
export function isLookedThrough({ parent }: Node): boolean {
  const isBrowsed = (each: Component) => 'isBrowsed' in each && !!each.isBrowsed;
  return !!parent && (parent.components.some(isBrowsed) || isLookedThrough(parent));
}

/** Scrolls with the mouse wheel: the nearest scroll view around the node that can still move in this direction. */
export function turnWheel(node: Node, x: number, y: number): void {
  for (let each: Node | null = node; each; each = each.parent) {
    for (const component of each.components) {
      if ('scrollBy' in component && (component as Scroller).scrollBy(x, y)) return;
    }
  }
}
