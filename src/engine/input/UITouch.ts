import type { Node, Point } from '../scene/Node';

/**
 * One finger in one phase, as the handlers of the touch events get it. Positions are in design units:
 * `node.worldToLocal(touch.getUILocation())` is the finger as a UI node sees it.
 */
export class UITouch {
  /** 'touch-start', 'touch-move', 'touch-end' or 'touch-cancel'. */
  type = '';
  /** The node that the finger hit. */
  target!: Node;
  /** The node whose handlers are running: the target, or a parent the event has reached. */
  currentTarget!: Node;
  x = 0;
  y = 0;
  startX = 0;
  startY = 0;
  /** The way since the phase before. */
  deltaX = 0;
  deltaY = 0;
  /** The place on the screen, whatever the camera of the UI looks at. */
  screenX = 0;
  screenY = 0;
  /** Set: neither the target, when a parent catches the event, nor further parents get this phase. */
  propagationStopped = false;
  /** Set: the nodes beneath get this phase too. Every phase starts with false. */
  preventSwallow = false;
  /** Who has claimed the finger in this phase. */
  claimant: Node | null = null;
  /** The node for which somebody has taken the tap that the finger was. */
  tapped: Node | null = null;
  private taker: unknown;

  constructor(
    /** Tells the fingers apart. */
    readonly id: number,
  ) {}

  stopPropagation(): void {
    this.propagationStopped = true;
  }

  /**
   * Takes the finger from the node that was hit: that one gets a cancel, and the later phases go to `node`,
   * a parent of it. This is how a scroll view turns a press into a scroll.
   */
  claim(node: Node): void {
    this.claimant = node;
    this.propagationStopped = true;
  }

  /**
   * For handlers of taps, which belong to the innermost node that wants them, and there to one: false when somebody
   * else has had this one already. A guide presses a button without a finger, and means just that one.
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

  /** What `Camera.screenToWorld` takes. */
  getScreenLocation(out: Point = { x: 0, y: 0 }): Point {
    out.x = this.screenX;
    out.y = this.screenY;
    return out;
  }
}
