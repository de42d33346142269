import type { Node, Point } from '../scene/Node';

/**
 * One finger in one phase, as handlers of touch events get it. Positions are in design units.
 * `node.worldToLocal(touch.getUILocation())` is the finger's place in a UI node.
 */
export class UITouch {
  /** 'touch-start', 'touch-move', 'touch-end' or 'touch-cancel'. */
  type = '';
  /** The node that the finger hit. */
  target!: Node;
  /** The node whose handlers are running: the target, or one of its parents. */
  currentTarget!: Node;
  x = 0;
  y = 0;
  startX = 0;
  startY = 0;
  /** The movement since the last event. */
  deltaX = 0;
  deltaY = 0;
  /** The place on the screen, whatever the UI's camera shows. */
  screenX = 0;
  screenY = 0;
  /** Set it to stop the event. If a parent captures it, the target doesn't get it either. */
  propagationStopped = false;
  /** Set it to let the nodes below get this event, too. It is false at the start of every phase. */
  preventSwallow = false;
  /** The node that has claimed the finger in this phase. */
  claimant: Node | null = null;
  /** The node whose handler has taken this tap. */
  tapped: Node | null = null;
  private taker: unknown;

  constructor(
    /** The number of the finger. */
    readonly id: number,
  ) {}

  stopPropagation(): void {
    this.propagationStopped = true;
  }

  /**
   * Takes the finger from the node that was hit, which gets a cancel. Later events go to `node`, one of its parents.
   * This is how a scroll view turns a press into a scroll.
   */
  claim(node: Node): void {
    this.claimant = node;
    this.propagationStopped = true;
  }

  /**
   * For handlers of taps. A tap belongs to the innermost node with a handler, and there to one handler only: false if
   * another one has taken it. A guide presses a button without a touch, which always counts.
   */
  static takeTap(touch: unknown, taker: unknown): boolean {
    if (!(touch instanceof UITouch)) return true;
    if (!touch.tapped) {
      touch.tapped = touch.currentTarget;
      touch.taker = taker;
    }
    return touch.tapped === touch.currentTarget && touch.taker === taker;
  }

  getUILocation(out: Point = { x: 0, y: 0 }): Point {
    out.x = this.x;
    out.y = this.y;
    return out;
  }

  /** The position in the units that `Camera.screenToWorld` needs. */
  getScreenLocation(out: Point = { x: 0, y: 0 }): Point {
    out.x = this.screenX;
    out.y = this.screenY;
    return out;
  }
}
