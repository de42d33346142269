import type { NodeLike } from '../scene/Component';
import { Component } from '../scene/Component';
import type { Node, Point } from '../scene/Node';

/**
 * Lets a finger move a content that is larger than its node. Offsets count from the content's upper left
 * corner, to the right and downwards. Every operation takes seconds; without them it acts at once.
 */
export class ScrollView extends Component {
  content: Node | null = null;
  horizontal = false;
  vertical = true;
  /** Glides on after a quick release. */
  inertia = true;
  /** Gives way at the ends and springs back. */
  elastic = true;

  get isScrolling(): boolean {
    return false;
  }

  getScrollOffset(): Point {
    return { x: 0, y: 0 };
  }

  getMaxScrollOffset(): Point {
    return { x: 0, y: 0 };
  }

  scrollToOffset(_offset: Point, _seconds = 0): void {}

  /** 0 is the left or upper end, 1 the right or lower one. */
  scrollTo(_anchor: Point, _seconds = 0): void {}

  scrollToTop(_seconds = 0): void {}

  scrollToBottom(_seconds = 0): void {}

  scrollToLeft(_seconds = 0): void {}

  scrollToRight(_seconds = 0): void {}

  scrollToTopLeft(_seconds = 0): void {}

  /** 1 is the top, 0 the bottom. */
  scrollToPercentVertical(_percent: number, _seconds = 0): void {}

  /** 0 is the left end, 1 the right one. */
  scrollToPercentHorizontal(_percent: number, _seconds = 0): void {}

  /** Moves just as far as it takes to show the whole of an element of the content. */
  scrollIntoView(_target: NodeLike, _seconds = 0): void {}

  stopAutoScroll(): void {}
}
