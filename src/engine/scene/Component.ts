import type { Graphics } from '../render/Graphics';
import type { AnyClass } from './ClassRegistry';
import type { Node, Point } from './Node';
import { reportComponentError, UpdateList } from './UpdateList';

/** A node, or a component that represents its node. */
export type NodeLike = Node | Component;

/**
 * Behaviour of a node. All members for its placement are forwarded to the node, so that a component can be used like
 * the node. The hooks are optional: `onLoad` once, when the node first becomes active in the scene, then `onEnable`,
 * `start` before the first frame, `update`, `lateUpdate`, `onDisable`, and `onNXDestroy` just before the component is
 * destroyed.
 */
export class Component {
  declare readonly node: Node;
  readonly __isComponent = true;
  /** Whether the loader may destroy unused nodes of this class after some time. */
  autodestroy = true;
  isValid = true;
  /** Read by the timer, which drops the calls of a destroyed component. */
  destroyed = false;
  #enabled = true;
  #loaded = false;
  #started = false;
  #running = false;

  onLoad?(): void;
  onEnable?(): void;
  start?(): void;
  update?(dt: number): void;
  lateUpdate?(dt: number): void;
  onDisable?(): void;
  onNXDestroy?(): void;
  /** Called when the node's `visible` was changed. The component keeps running while it is hidden. */
  onVisible?(visible: boolean): void;
  /** Called when the loader has taken the node back. */
  onRelease?(): void;

  get enabled(): boolean {
    return this.#enabled;
  }

  set enabled(value: boolean) {
    if (this.#enabled === value) return;
    this.#enabled = value;
    if (!this.node) return;
    this.refreshRunning();
    this.node.markDirty();
  }

  /** Whether `onLoad` was called. */
  get isLoaded(): boolean {
    return this.#loaded;
  }

  /** Whether the component is enabled and its node is active in the scene. */
  get enabledInHierarchy(): boolean {
    return this.#running;
  }

  /** Called by the node when it has become active or inactive in the scene. */
  refreshRunning(): void {
    const isActive = this.isValid && this.node.activeInHierarchy;
    if (isActive && !this.#loaded) {
      this.#loaded = true;
      this.#guard(this.onLoad);
    }
    const shouldRun = this.isValid && this.#enabled && this.node.activeInHierarchy;
    if (shouldRun === this.#running) return;
    this.#running = shouldRun;
    if (shouldRun) {
      UpdateList.add(this);
      this.#guard(this.onEnable);
    } else {
      UpdateList.remove(this);
      this.#guard(this.onDisable);
    }
  }

  /** Called by the frame loop before the first update. */
  startOnce(): void {
    if (this.#started) return;
    this.#started = true;
    this.#guard(this.start);
  }

  /** Removes the component from its node permanently. */
  destroy(): void {
    if (!this.isValid) return;
    this.isValid = false;
    this.destroyed = true;
    this.refreshRunning();
    this.#guard(this.onNXDestroy);
    this.node.forgetComponent(this);
  }

  getComponent<T>(cls: AnyClass<T> | string): T | null {
    return this.node.getComponent<T>(cls);
  }

  addComponent<T extends Component>(cls: new () => T): T {
    return this.node.addComponent(cls);
  }

  pos(x: number, y: number): this {
    this.node.pos(x, y);
    return this;
  }

  size(w: number, h: number): this {
    this.node.size(w, h);
    return this;
  }

  scaleXY(x: number, y: number): this {
    this.node.scaleXY(x, y);
    return this;
  }

  addChild(child: NodeLike): this {
    this.node.addChildLast(child);
    return this;
  }

  addChildLast(child: NodeLike): this {
    this.node.addChildLast(child);
    return this;
  }

  addChildAt(child: NodeLike, index: number): this {
    this.node.addChildAt(child, index);
    return this;
  }

  getChildAt(index: number): Node | undefined {
    return this.node.getChildAt(index);
  }

  removeSelf(): this {
    this.node.removeSelf();
    return this;
  }

  /** Gives the node back to the loader. Does nothing if it was destroyed already. */
  release(isOnDestroy?: boolean): this | undefined {
    if (!this.node.isValid) return undefined;
    this.node.release(isOnDestroy);
    return this;
  }

  localToGlobal(point: Point, target?: NodeLike): Point {
    return this.node.localToGlobal(point, target);
  }

  globalToLocal(point: Point, from?: NodeLike): Point {
    return this.node.globalToLocal(point, from);
  }

  get uiTransform(): Node {
    return this.node;
  }

  get uiGraphics(): Graphics | null {
    return this.node.uiGraphics;
  }

  get parent(): Node | null {
    return this.node.parent;
  }
  set parent(value: Node | null) {
    this.node.parent = value;
  }

  get x(): number {
    return this.node.x;
  }
  set x(value: number) {
    this.node.x = value;
  }

  get y(): number {
    return this.node.y;
  }
  set y(value: number) {
    this.node.y = value;
  }

  get w(): number {
    return this.node.w;
  }
  set w(value: number) {
    this.node.w = value;
  }

  get h(): number {
    return this.node.h;
  }
  set h(value: number) {
    this.node.h = value;
  }

  get wleft(): number {
    return this.node.wleft;
  }
  set wleft(value: number) {
    this.node.wleft = value;
  }

  get wright(): number {
    return this.node.wright;
  }
  set wright(value: number) {
    this.node.wright = value;
  }

  get wtop(): number {
    return this.node.wtop;
  }
  set wtop(value: number) {
    this.node.wtop = value;
  }

  get wbottom(): number {
    return this.node.wbottom;
  }
  set wbottom(value: number) {
    this.node.wbottom = value;
  }

  get wcenterX(): number {
    return this.node.wcenterX;
  }
  set wcenterX(value: number) {
    this.node.wcenterX = value;
  }

  get wcenterY(): number {
    return this.node.wcenterY;
  }
  set wcenterY(value: number) {
    this.node.wcenterY = value;
  }

  get sidedAlign(): number {
    return this.node.sidedAlign;
  }
  set sidedAlign(value: number) {
    this.node.sidedAlign = value;
  }

  get scaleX(): number {
    return this.node.scaleX;
  }
  set scaleX(value: number) {
    this.node.scaleX = value;
  }

  get scaleY(): number {
    return this.node.scaleY;
  }
  set scaleY(value: number) {
    this.node.scaleY = value;
  }

  get anchor_X(): number {
    return this.node.anchor_X;
  }
  set anchor_X(value: number) {
    this.node.anchor_X = value;
  }

  get anchor_Y(): number {
    return this.node.anchor_Y;
  }
  set anchor_Y(value: number) {
    this.node.anchor_Y = value;
  }

  get alpha(): number {
    return this.node.alpha;
  }
  set alpha(value: number) {
    this.node.alpha = value;
  }

  get angle(): number {
    return this.node.angle;
  }
  set angle(value: number) {
    this.node.angle = value;
  }

  get gray(): boolean {
    return this.node.gray;
  }
  set gray(value: boolean) {
    this.node.gray = value;
  }

  get visible(): boolean {
    return !!this.node && this.node.visible;
  }
  set visible(value: boolean) {
    this.node.visible = value;
  }

  #guard(hook: (() => void) | undefined): void {
    if (!hook) return;
    try {
      hook.call(this);
    } catch (error) {
      reportComponentError(error, this);
    }
  }
}
