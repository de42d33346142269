import { Timer } from '#framework/core/Timer';
import type { Camera } from '../camera/Camera';
import { CameraMgr } from '../camera/CameraMgr';
import { Director } from '../scene/Director';
import type { Node, Point } from '../scene/Node';
import { NodeEvent, RenderLayer } from '../scene/NodeEvent';
import { collectHits, hitsNode } from './hitTest';
import { UITouch } from './UITouch';

type View = Pick<Camera, 'visibility' | 'screenToWorld'>;
type TouchPhase = 'start' | 'move' | 'end' | 'cancel';

/** A node that a finger has pressed. It gets the later events wherever the finger moves. */
interface Claim {
  node: Node;
  camera: View;
}

interface Finger {
  touch: UITouch;
  claims: Claim[];
  /** The latest move of the finger, which is delivered on the next frame. */
  waiting: Point | null;
  /** Whether something has opened over the pressed node. */
  isCovered: boolean;
}

const TYPES = {
  start: [NodeEvent.TOUCH_START, NodeEvent.TOUCH_START_CAPTURE],
  move: [NodeEvent.TOUCH_MOVE, NodeEvent.TOUCH_MOVE_CAPTURE],
  end: [NodeEvent.TOUCH_END, NodeEvent.TOUCH_END_CAPTURE],
  cancel: [NodeEvent.TOUCH_CANCEL, NodeEvent.TOUCH_CANCEL_CAPTURE],
} as const;

/** A finger that has moved no farther is a tap, even if the node has shrunk away from under it. */
const TAP_DISTANCE = 10;
/** Greatest time and distance between the two taps of a double tap. */
const DOUBLE_TAP = { ms: 350, distance: 40 };
/** The player needs this long to see that something has closed. With a late answer, that may be long after the tap. */
const SEEN_MS = 250;
/** The player needs this long to look over a screen that has changed completely. */
const LOOK_MS = 1000;

/** Without a camera, the scene's own coordinates are used. */
const WHOLE_SCENE: View = { visibility: ~0, screenToWorld: (point) => point };

/**
 * Delivers touches to nodes. The topmost listening node under the finger takes it, by the priority of the cameras, then
 * by the order of drawing. It gets all later events, with a cancel instead of the end if the finger lifts outside of
 * it. Nodes below get nothing, unless a handler sets `preventSwallow`. Positions are in screen units, which are design
 * units from the bottom left corner.
 */
export class TouchInput {
  static readonly ins = new TouchInput();

  /** Nodes that pass every touch on. The mouse wheel ignores them. */
  readonly passing = new WeakSet<Node>();
  /** True while nodes are being told that a finger has lifted. */
  isTapping = false;
  private readonly fingers = new Map<number, Finger>();
  private lastPress = { x: 0, y: 0, time: 0, unmeantUntil: 0 };
  private seenAt = 0;

  constructor() {
    Director.ins.onPhase('input', () => this.flushMoves());
  }

  start(x: number, y: number, id = 0): void {
    // The host has not reported the end of this finger's last touch.
    this.cancel(id);
    if (this.isUnmeant(x, y)) return;
    this.lastPress = { x, y, time: Timer.gSysTimer.currTimer, unmeantUntil: 0 };
    const touch = new UITouch(id);
    const finger: Finger = { touch, claims: [], waiting: null, isCovered: false };
    this.fingers.set(id, finger);
    this.place(touch, x, y);
    touch.startX = touch.x;
    touch.startY = touch.y;
    touch.deltaX = touch.deltaY = 0;
    for (const hit of this.hitsAt(x, y)) {
      // The event has reached this parent through its child already.
      if (finger.claims.some((claim) => isBelow(claim.node, hit.node))) continue;
      if (!canTouch(hit.node)) continue;
      finger.claims.push(hit);
      if (!this.deliver(finger, hit, 'start')) break;
    }
  }

  /** Moves a finger. Nodes get the latest position on the next frame. */
  move(x: number, y: number, id = 0): void {
    const finger = this.fingers.get(id);
    if (finger) finger.waiting = { x, y };
  }

  end(x: number, y: number, id = 0): void {
    const finger = this.fingers.get(id);
    if (!finger) return;
    this.flush(finger);
    this.fingers.delete(id);
    const { touch } = finger;
    this.place(touch, x, y);
    const isTap = Math.hypot(touch.x - touch.startX, touch.y - touch.startY) <= TAP_DISTANCE;
    let isSwallowed = finger.isCovered;
    this.isTapping = true;
    for (const claim of [...finger.claims]) {
      const isOver = !isSwallowed && (isTap || hitsNode(claim.node, claim.camera.screenToWorld({ x, y })));
      if (!this.deliver(finger, claim, isOver ? 'end' : 'cancel') && isOver) isSwallowed = true;
    }
    this.isTapping = false;
  }

  /** Called when the host has taken the finger, for a call or a gesture of its own. */
  cancel(id = 0): void {
    const finger = this.fingers.get(id);
    if (!finger) return;
    this.fingers.delete(id);
    finger.touch.deltaX = finger.touch.deltaY = 0;
    for (const claim of [...finger.claims]) this.deliver(finger, claim, 'cancel');
  }

  /** The topmost listening node at a place, for the mouse wheel. */
  nodeAt(x: number, y: number): Node | null {
    return this.hitsAt(x, y).find((hit) => !this.passing.has(hit.node))?.node ?? null;
  }

  /** Called when something opens over everything that is pressed. It won't count as tapped. */
  cover(): void {
    for (const finger of this.fingers.values()) finger.isCovered = true;
  }

  cancelAll(): void {
    for (const id of [...this.fingers.keys()]) this.cancel(id);
  }

  /** Delivers the moves that wait for the next frame. */
  flushMoves(): void {
    for (const finger of [...this.fingers.values()]) this.flush(finger);
  }

  reset(): void {
    this.fingers.clear();
    this.isTapping = false;
    this.lastPress = { x: 0, y: 0, time: Number.NEGATIVE_INFINITY, unmeantUntil: 0 };
    this.seenAt = 0;
  }

  /** Ignores taps for a moment, as the whole screen may have changed without the player having seen it. */
  dropTapsUntilSeen(): void {
    this.cover();
    this.seenAt = Timer.gSysTimer.currTimer + LOOK_MS;
  }

  /** Ignores the second tap of a double tap, as what was tapped has closed, and it isn't meant for what lies behind. */
  dropSecondTap(): void {
    const { lastPress: last } = this;
    last.unmeantUntil = Math.max(last.time + DOUBLE_TAP.ms, Timer.gSysTimer.currTimer + SEEN_MS);
  }

  /** Allows that second tap after all, if the next thing of the same kind is in its place. */
  keepSecondTap(): void {
    this.lastPress.unmeantUntil = 0;
  }

  /** Whether a finger that comes down here now is such a tap. */
  isUnmeant(x: number, y: number): boolean {
    const { lastPress: last } = this;
    const now = Timer.gSysTimer.currTimer;
    const isNear = Math.hypot(x - last.x, y - last.y) < DOUBLE_TAP.distance;
    return now < this.seenAt || (isNear && now < last.unmeantUntil);
  }

  private flush(finger: Finger): void {
    const at = finger.waiting;
    if (!at) return;
    finger.waiting = null;
    this.place(finger.touch, at.x, at.y);
    for (const claim of [...finger.claims]) if (!this.deliver(finger, claim, 'move')) break;
  }

  /** Delivers an event. False if it stops at this node. */
  private deliver(finger: Finger, claim: Claim, phase: TouchPhase): boolean {
    const { node } = claim;
    const touch = finger.touch;
    // A node that was removed or paused under the finger gets at most one cancel.
    if (!canTouch(node)) {
      drop(finger, claim);
      if (!node.isValid || phase === 'start') return true;
      phase = 'cancel';
    }
    touch.preventSwallow = false;
    touch.claimant = touch.tapped = null;
    dispatch(touch, node, phase, null);
    const claimant = touch.claimant as Node | null;
    if (claimant && claimant !== node) {
      claim.node = claimant;
      if (phase === 'start' || phase === 'move') dispatch(touch, node, 'cancel', claimant);
    }
    return touch.preventSwallow;
  }

  private place(touch: UITouch, x: number, y: number): void {
    const camera: View = CameraMgr.getCamera(RenderLayer.UI_2D) ?? WHOLE_SCENE;
    const at = camera.screenToWorld({ x, y });
    touch.deltaX = at.x - touch.x;
    touch.deltaY = at.y - touch.y;
    touch.x = at.x;
    touch.y = at.y;
    touch.screenX = x;
    touch.screenY = y;
  }

  private hitsAt(x: number, y: number): Claim[] {
    const cameras: View[] = CameraMgr.sorted().reverse();
    const claims: Claim[] = [];
    for (const camera of cameras.length > 0 ? cameras : [WHOLE_SCENE]) {
      const nodes: Node[] = [];
      const world = camera.screenToWorld({ x, y });
      collectHits(Director.ins.root, world, camera.visibility, nodes);
      for (const node of nodes) claims.push({ node, camera });
    }
    return claims;
  }
}

/** Delivers an event down the tree with captures, to the node, and up again, until a handler stops it. */
function dispatch(touch: UITouch, target: Node, phase: TouchPhase, end: Node | null): void {
  const [type, captureType] = TYPES[phase];
  const parents: Node[] = [];
  for (let node = target.parent; node && node !== end; node = node.parent) parents.push(node);
  touch.type = type;
  touch.target = target;
  touch.propagationStopped = false;
  for (let i = parents.length - 1; i >= 0; i--) if (!visit(touch, parents[i], captureType)) return;
  if (!visit(touch, target, captureType) || !visit(touch, target, type)) return;
  for (const parent of parents) if (!visit(touch, parent, type)) return;
}

/** Calls the handlers of one node. False if the event stops here. */
function visit(touch: UITouch, node: Node, type: string): boolean {
  touch.currentTarget = node;
  node.event(type, touch);
  return !touch.propagationStopped;
}

function canTouch(node: Node): boolean {
  if (!node.activeInHierarchy) return false;
  for (let each: Node | null = node; each; each = each.parent) if (each.isTouchPaused || !each.visible) return false;
  return true;
}

function isBelow(node: Node, parent: Node): boolean {
  for (let each = node.parent; each; each = each.parent) if (each === parent) return true;
  return false;
}

function drop(finger: Finger, claim: Claim): void {
  const at = finger.claims.indexOf(claim);
  if (at >= 0) finger.claims.splice(at, 1);
}
