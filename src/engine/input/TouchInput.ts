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

/** A node that took the finger when it came down, and gets the later phases wherever the finger goes. */
interface Claim {
  node: Node;
  camera: View;
}

interface Finger {
  touch: UITouch;
  claims: Claim[];
  /** Where the finger has gone since the last frame. */
  waiting: Point | null;
  /** Something has come over what it pressed. */
  isCovered: boolean;
}

const TYPES = {
  start: [NodeEvent.TOUCH_START, NodeEvent.TOUCH_START_CAPTURE],
  move: [NodeEvent.TOUCH_MOVE, NodeEvent.TOUCH_MOVE_CAPTURE],
  end: [NodeEvent.TOUCH_END, NodeEvent.TOUCH_END_CAPTURE],
  cancel: [NodeEvent.TOUCH_CANCEL, NodeEvent.TOUCH_CANCEL_CAPTURE],
} as const;

/** A finger that went no further has tapped the node, even when that shrank away from under it. */
const TAP_DISTANCE = 10;
/** The two taps of a double one are no further apart. */
const DOUBLE_TAP = { ms: 350, distance: 40 };
/** Nobody sees sooner that something has gone, which may be long after the tap when the answer is late. */
const SEEN_MS = 250;
/** Until then nobody has looked over a screen that has changed as a whole. */
const LOOK_MS = 1000;

/** Without a camera the scene is touched as it stands. */
const WHOLE_SCENE: View = { visibility: ~0, screenToWorld: (point) => point };

/**
 * Brings fingers to nodes. The topmost listening node under the finger takes it: camera priority decides
 * first, then the draw order. It gets every later phase too, and a cancel in place of the end when the
 * finger lifts outside it. The nodes beneath get nothing, unless a handler sets `preventSwallow`.
 * Positions are screen units: design units from the bottom-left corner.
 */
export class TouchInput {
  static readonly ins = new TouchInput();

  /** Nodes that hand every touch on: for a mouse wheel they aren't there. */
  readonly passing = new WeakSet<Node>();
  /** Nodes are just hearing that a finger has left them. */
  isTapping = false;
  private readonly fingers = new Map<number, Finger>();
  private lastPress = { x: 0, y: 0, time: 0, unmeantUntil: 0 };
  private seenAt = 0;

  constructor() {
    Director.ins.onPhase('input', () => this.flushMoves());
  }

  start(x: number, y: number, id = 0): void {
    // The host lost the end of this finger's last touch.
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
      // A parent has had the event from its child already.
      if (finger.claims.some((claim) => isBelow(claim.node, hit.node))) continue;
      if (!canTouch(hit.node)) continue;
      finger.claims.push(hit);
      if (!this.deliver(finger, hit, 'start')) break;
    }
  }

  /** Moves reach the nodes at the next frame, the last one of each finger. */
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

  /** The host took the finger away, for a call or a gesture of its own. */
  cancel(id = 0): void {
    const finger = this.fingers.get(id);
    if (!finger) return;
    this.fingers.delete(id);
    finger.touch.deltaX = finger.touch.deltaY = 0;
    for (const claim of [...finger.claims]) this.deliver(finger, claim, 'cancel');
  }

  /** The topmost listening node at a place, which a mouse wheel turns over. */
  nodeAt(x: number, y: number): Node | null {
    return this.hitsAt(x, y).find((hit) => !this.passing.has(hit.node))?.node ?? null;
  }

  /** Something comes over all that is pressed now: it won't have been tapped. */
  cover(): void {
    for (const finger of this.fingers.values()) finger.isCovered = true;
  }

  cancelAll(): void {
    for (const id of [...this.fingers.keys()]) this.cancel(id);
  }

  /** Hands out the moves that wait for the next frame. */
  flushMoves(): void {
    for (const finger of [...this.fingers.values()]) this.flush(finger);
  }

  reset(): void {
    this.fingers.clear();
    this.isTapping = false;
    this.lastPress = { x: 0, y: 0, time: Number.NEGATIVE_INFINITY, unmeantUntil: 0 };
    this.seenAt = 0;
  }

  /** All that is shown may have changed: whoever has gone on tapping meanwhile doesn't mean it. */
  dropTapsUntilSeen(): void {
    this.cover();
    this.seenAt = Timer.gSysTimer.currTimer + LOOK_MS;
  }

  /** What was pressed goes away: the second tap of a double one isn't meant for what lies behind. */
  dropSecondTap(): void {
    const { lastPress: last } = this;
    last.unmeantUntil = Math.max(last.time + DOUBLE_TAP.ms, Timer.gSysTimer.currTimer + SEEN_MS);
  }

  /** The next thing of its kind has taken its place, for a player who taps one after the other. */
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

  /** False when the event stays with this node. */
  private deliver(finger: Finger, claim: Claim, phase: TouchPhase): boolean {
    const { node } = claim;
    const touch = finger.touch;
    // A node that left the scene or was paused under the finger hears one cancel at most.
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

/** Down the tree through the captures, then the node, then up again, until somebody stops it. */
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

/** False when the event goes no further. */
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
