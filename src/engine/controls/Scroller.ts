import type { UITouch } from '../input/UITouch';
import type { Component } from '../scene/Component';
import type { Node } from '../scene/Node';

/** A component that moves its content under a finger. */
export interface Scroller extends Component {
  /** Takes the finger from what it pressed, when the content can go the finger's way. */
  takeOver(touch: UITouch): boolean;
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
