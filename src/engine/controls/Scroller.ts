import type { UITouch } from '../input/UITouch';
import type { Component } from '../scene/Component';
import type { Node } from '../scene/Node';

/** For so long whoever has scrolled looks at what came into view: nothing else should move it. */
export const BROWSE_SECONDS = 5;

/** A component that moves its content under a finger. */
export interface Scroller extends Component {
  /** A finger moves the content, or has just done so. */
  readonly isBrowsed: boolean;
  /** Takes the finger from what it pressed, when the content can go the finger's way. */
  takeOver(touch: UITouch): boolean;
  /** Moves the content by a mouse wheel's step, to the right and downwards; false at its end. */
  scrollBy(x: number, y: number): boolean;
}

/** Gives a finger that goes across a scrolling part to the nearest one around it that can follow. */
export function offerToOuterScroller(node: Node, touch: UITouch): boolean {
  for (let parent = node.parent; parent; parent = parent.parent) {
    for (const component of parent.components) {
      if ('takeOver' in component && (component as Scroller).takeOver(touch)) return true;
    }
  }
  return false;
}

/** Whether a player looks around in something that the node lies in. */
export function isLookedThrough({ parent }: Node): boolean {
  const isBrowsed = (each: Component) => 'isBrowsed' in each && !!each.isBrowsed;
  return !!parent && (parent.components.some(isBrowsed) || isLookedThrough(parent));
}

/** Scrolls what a mouse wheel turns over: the nearest part around the node that can still move that way. */
export function turnWheel(node: Node, x: number, y: number): void {
  for (let each: Node | null = node; each; each = each.parent) {
    for (const component of each.components) {
      if ('scrollBy' in component && (component as Scroller).scrollBy(x, y)) return;
    }
  }
}
