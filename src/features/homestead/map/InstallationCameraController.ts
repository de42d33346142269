import type { Camera } from '#engine/camera/Camera';
import { GameScreen } from '#engine/camera/GameScreen';
import { BROWSE_SECONDS } from '#engine/controls/Scroller';
import type { UITouch } from '#engine/input/UITouch';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import type { Point } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { clamp } from '#framework/core/numbers';

/** A finger moves the map from this distance on; up to it, it taps what lies under it. */
const DRAG_DISTANCE = 10;
const GLIDE_SECONDS_PER_UNIT = 0.0001;
/** By how much a mouse wheel changes the height, for each unit that it turns. */
const WHEEL_RATE = 0.001;

interface Glide {
  from: Point;
  to: Point;
  height: number;
  seconds: number;
  elapsed: number;
  done: (() => void) | undefined;
}

/**
 * Moves the homestead's camera over the map that this component stands on: under one finger, which may fling it, nearer
 * and farther under two, and by code to a place. The camera never looks beyond the map, and a drag taps nothing.
 */
@component('InstallationCameraController')
export class InstallationCameraController extends Component {
  camera!: Camera;
  /** Called after a frame in which the camera has moved. */
  moveCallBack: (() => void) | null = null;
  /** The highest speed of a map that was flung, in units of the map a second. */
  maxSpeed = 2000;
  /** Below this speed the map stands still. */
  stopThreshold = 5;
  /** The share of its speed that the map keeps after a sixtieth of a second. */
  friction = 0.96;
  /** The share of the way to the wanted height that the camera makes in a second. */
  zoomSpeed = 5;
  /** Half of the height that is seen, in units of the map: from the nearest, where every visit begins, to the farthest. */
  private minOrthoHeight = 0;
  private maxOrthoHeight = 0;
  private targetOrthoHeight = 0;
  private readonly fingers = new Map<number, UITouch>();
  private isDragging = false;
  /** The place of the map that stays at a place of the screen: under the fingers, or where they were last. */
  private held: { map: Point; screen: Point } | undefined;
  private pinch: { initialTouchDistance: number; initialOrthoHeight: number } | undefined;
  private readonly velocity: Point = { x: 0, y: 0 };
  /** Where the camera was a frame ago. */
  private readonly lastPosition: Point = { x: 0, y: 0 };
  private glide: Glide | undefined;
  private isLowerHalfHidden = false;
  private screenVersion = -1;
  private hasMoved = false;
  /** Seconds since a finger has moved the map. */
  private restTime = Number.POSITIVE_INFINITY;

  override onEnable(): void {
    const { node } = this;
    node.on(NodeEvent.TOUCH_START, this, this.touchStart);
    node.on(NodeEvent.TOUCH_MOVE, this, this.touchMove);
    node.on(NodeEvent.TOUCH_END, this, this.touchEnd);
    node.on(NodeEvent.TOUCH_CANCEL, this, this.touchEnd);
    this.updateSize();
    this.hasMoved = true;
  }

  override onDisable(): void {
    this.node.offAllCaller(this);
    this.fingers.clear();
    this.restTime = Number.POSITIVE_INFINITY;
    this.stopAllActions();
  }

  /** A finger moves the map, or has just done so. */
  get isBrowsed(): boolean {
    return this.restTime < BROWSE_SECONDS;
  }

  /**
   * Looks at the place at once, from the nearest height. Under a window that hides the lower half of the screen, that
   * half may lie beyond the map: so what stands at the map's lower edge is seen above the window, too.
   */
  focusOn(x: number, y: number, isLowerHalfHidden = false): void {
    this.isLowerHalfHidden = isLowerHalfHidden;
    this.updateSize();
    this.stopAllActions();
    this.camera.orthoHeight = this.targetOrthoHeight = this.minOrthoHeight;
    this.updateCameraPos(x, y);
  }

  /** The same on a quick way there. Until it ends, fingers don't move the map. */
  moveTo(x: number, y: number, done?: () => void): void {
    this.isLowerHalfHidden = false;
    this.updateSize();
    this.stopAllActions();
    const from = this.place;
    const to = this.clampPosition({ x, y }, this.minOrthoHeight);
    const seconds = Math.hypot(to.x - from.x, to.y - from.y) * GLIDE_SECONDS_PER_UNIT;
    this.glide = { from, to, height: this.camera.orthoHeight, seconds, elapsed: 0, done };
  }

  /** A mouse wheel brings the map nearer, and takes it away. */
  scrollBy(_x: number, y: number): boolean {
    if (this.glide) return false;
    this.restTime = 0;
    this.hold(this.place, { x: GameScreen.visibleWidth / 2, y: GameScreen.visibleHeight / 2 });
    this.targetOrthoHeight = this.heightWithin(this.targetOrthoHeight * (1 + y * WHEEL_RATE));
    return true;
  }

  override update(dt: number): void {
    this.updateSize();
    this.restTime = this.isDragging ? 0 : this.restTime + dt;
    if (this.glide) this.glideOn(this.glide, dt);
    else {
      if (this.isDragging) this.measureVelocity(dt);
      else if (this.isInertiaMoving) this.fling(dt);
      this.easeZoom(dt);
    }
    Object.assign(this.lastPosition, this.place);
    if (!this.hasMoved) return;
    this.hasMoved = false;
    this.moveCallBack?.();
  }

  private touchStart(touch: UITouch): void {
    if (this.glide) return;
    const isCaught = this.isInertiaMoving;
    this.fingers.set(touch.id, touch);
    this.stopInertia();
    this.grab();
    // A finger that catches the moving map doesn't tap what happens to come under it; nor does a second finger.
    if (isCaught || this.fingers.size > 1) this.drag();
    if (this.isDragging) touch.claim(this.node);
  }

  private touchMove(touch: UITouch): void {
    if (!this.fingers.has(touch.id) || this.glide) return;
    if (!this.isDragging) {
      if (Math.hypot(touch.x - touch.startX, touch.y - touch.startY) <= DRAG_DISTANCE) return;
      this.grab();
      this.drag();
    }
    touch.claim(this.node);
    const { held, pinch } = this;
    if (pinch)
      this.targetOrthoHeight = this.heightWithin(
        pinch.initialOrthoHeight * (pinch.initialTouchDistance / (this.distance || pinch.initialTouchDistance)),
      );
    if (held) this.hold(held.map, this.middle);
  }

  private touchEnd(touch: UITouch): void {
    if (!this.fingers.delete(touch.id)) return;
    if (this.fingers.size > 0) this.grab();
    else {
      this.isDragging = false;
      this.pinch = undefined;
      if (Math.hypot(this.velocity.x, this.velocity.y) <= this.stopThreshold) this.stopInertia();
    }
  }

  private drag(): void {
    this.isDragging = true;
    this.stopInertia();
  }

  /** From now on the place under the fingers stays under them. */
  private grab(): void {
    const screen = this.middle;
    this.held = { map: this.camera.screenToWorld({ ...screen }), screen };
    const { distance } = this;
    this.pinch =
      distance > 0 ? { initialTouchDistance: distance, initialOrthoHeight: this.camera.orthoHeight } : undefined;
  }

  private hold(map: Point, screen: Point): void {
    this.held = { map, screen };
    const { zoom } = this.camera;
    const x = map.x - (screen.x - GameScreen.visibleWidth / 2) / zoom;
    const y = map.y - (screen.y - GameScreen.visibleHeight / 2) / zoom;
    this.updateCameraPos(x, y);
  }

  /** The place of one finger, or the place between the first two of several. */
  private get middle(): Point {
    const [a, b = a] = this.fingers.values();
    return a && b ? { x: (a.screenX + b.screenX) / 2, y: (a.screenY + b.screenY) / 2 } : { x: 0, y: 0 };
  }

  /** Between two fingers; 0 for any other number of them. */
  private get distance(): number {
    const [a, b] = this.fingers.values();
    return a && b && this.fingers.size === 2 ? Math.hypot(a.screenX - b.screenX, a.screenY - b.screenY) : 0;
  }

  private measureVelocity(dt: number): void {
    const { velocity, lastPosition, place } = this;
    if (this.pinch) this.stopInertia();
    if (this.pinch || dt <= 0) return;
    // Half of the speed before: one uneven frame changes little, a finger at rest soon has none.
    velocity.x = (velocity.x + (place.x - lastPosition.x) / dt) / 2;
    velocity.y = (velocity.y + (place.y - lastPosition.y) / dt) / 2;
    const share = Math.min(1, this.maxSpeed / (Math.hypot(velocity.x, velocity.y) || 1));
    velocity.x *= share;
    velocity.y *= share;
  }

  /** Ends at the first edge. */
  private fling(dt: number): void {
    const { velocity } = this;
    const kept = this.friction ** (60 * dt);
    velocity.x *= kept;
    velocity.y *= kept;
    this.held = undefined;
    const { x, y } = this.place;
    const isInside = this.updateCameraPos(x + velocity.x * dt, y + velocity.y * dt);
    if (!isInside || Math.hypot(velocity.x, velocity.y) < this.stopThreshold) this.stopInertia();
  }

  private easeZoom(dt: number): void {
    const { camera, targetOrthoHeight } = this;
    const left = targetOrthoHeight - camera.orthoHeight;
    if (left === 0) return;
    camera.orthoHeight =
      Math.abs(left) < 0.1 ? targetOrthoHeight : camera.orthoHeight + left * Math.min(1, this.zoomSpeed * dt);
    if (this.held) this.hold(this.held.map, this.held.screen);
    else this.updateCameraPos(this.place.x, this.place.y);
  }

  private glideOn(glide: Glide, dt: number): void {
    glide.elapsed += dt;
    const { from, to, height } = glide;
    const share = glide.elapsed < glide.seconds ? glide.elapsed / glide.seconds : 1;
    this.camera.orthoHeight = this.targetOrthoHeight = height + (this.minOrthoHeight - height) * share;
    this.updateCameraPos(from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share);
    if (share < 1) return;
    this.glide = undefined;
    glide.done?.();
  }

  private stopAllActions(): void {
    this.glide = this.held = this.pinch = undefined;
    this.isDragging = false;
    this.stopInertia();
  }

  private get isInertiaMoving(): boolean {
    return this.velocity.x !== 0 || this.velocity.y !== 0;
  }

  private stopInertia(): void {
    this.velocity.x = this.velocity.y = 0;
  }

  private get place(): Point {
    return { x: this.camera.node.x, y: this.camera.node.y };
  }

  /** False when the map ends before. */
  private updateCameraPos(x: number, y: number): boolean {
    const { node } = this.camera;
    const to = this.clampPosition({ x, y }, this.camera.orthoHeight);
    if (to.x !== node.x || to.y !== node.y) this.hasMoved = true;
    node.pos(to.x, to.y);
    return to.x === x && to.y === y;
  }

  /** The nearest place from which nothing beyond the map is seen; where all of it is seen, the middle. */
  private clampPosition({ x, y }: Point, height: number): Point {
    const roomX = Math.max(0, this.node.w / 2 - height * this.aspect);
    const roomY = Math.max(0, this.node.h / 2 - height);
    const roomBelow = this.isLowerHalfHidden ? roomY + height : roomY;
    return { x: clamp(x, -roomX, roomX), y: clamp(y, -roomBelow, roomY) };
  }

  private heightWithin(height: number): number {
    return Math.max(this.minOrthoHeight, Math.min(this.maxOrthoHeight, height));
  }

  private get aspect(): number {
    return GameScreen.visibleWidth / GameScreen.visibleHeight;
  }

  /** The farthest shows as much of the map as fills the screen, the nearest a little less than a unit for a unit. */
  private updateSize(): void {
    if (this.screenVersion === GameScreen.version) return;
    this.screenVersion = GameScreen.version;
    const { aspect, camera } = this;
    const fills = Math.min(this.node.h, this.node.w / aspect) / 2;
    this.minOrthoHeight = Math.min(fills, aspect > 1 ? fills : 0.45 * GameScreen.visibleHeight);
    this.maxOrthoHeight = fills;
    camera.orthoHeight = this.targetOrthoHeight = this.heightWithin(camera.orthoHeight);
    this.updateCameraPos(this.place.x, this.place.y);
  }
}
