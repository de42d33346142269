import { EventDispatcher } from '#framework/core/EventDispatcher';
import { Point2D } from '../data/Point2D';
import type { SHComponent } from './SHComponent';
import { SHEventType } from './SHEventType';
import type { SHSceneTimer } from './SHSceneTimer';

enum SNodeChangeFlag {
  NONE = 0,
  POSITION = 1,
  ROTATION = 2,
  SCALE = 4,
  RS = 6,
  PRS = 7,
}

export type SHComponentClass<T> = new () => T;

/** An object of a battle with a position and components. It isn't drawn. */
export class SNode extends EventDispatcher {
  readonly componentMap = new Map<SHComponentClass<unknown>, SHComponent>();
  timer!: SHSceneTimer;
  readonly point = new Point2D();
  width?: number;
  height?: number;
  scaleX = 1;
  scaleY = 1;
  pivotX = 0;
  pivotY = 0;
  readonly childs: SNode[] = [];
  protected _active = true;
  private _rotation = 0;
  private flags = SNodeChangeFlag.NONE;

  get x(): number {
    return this.point.x;
  }

  get y(): number {
    return this.point.y;
  }

  get position(): Point2D {
    return this.point;
  }

  get active(): boolean {
    return this._active;
  }

  /** Also activates or deactivates all components. */
  set active(value: boolean) {
    this._active = value;
    for (const component of this.componentMap.values()) component.enable = value;
  }

  /** Called by the pool. */
  init(...args: unknown[]): void {
    this._active = true;
    this.onAwake(...args);
    this.timer.frameOnce(1, this, this.onEnable);
  }

  disposeObj(): void {
    for (const component of this.componentMap.values()) component.disable();
    this.timer.clearAll(this);
    this.offAll();
    this._active = false;
    this.onDispose();
  }

  onAwake(..._args: unknown[]): void {}

  onEnable(): void {}

  onDispose(): void {}

  /** Adds the node's only component of this class. If it already exists, it starts again and is enabled. */
  addComponent<T extends SHComponent>(cls: SHComponentClass<T>): T {
    let component = this.componentMap.get(cls) as T | undefined;
    if (!component) {
      component = new cls();
      this.componentMap.set(cls, component);
    }
    component.add(this, this.timer);
    return component;
  }

  getComponent<T extends SHComponent>(cls: SHComponentClass<T>): T | undefined {
    return this.componentMap.get(cls) as T | undefined;
  }

  hasComponent(cls: SHComponentClass<SHComponent>): boolean {
    return this.componentMap.has(cls);
  }

  removeComponent(cls: SHComponentClass<SHComponent>): void {
    const component = this.componentMap.get(cls);
    if (!component) return;
    component.disable();
    this.componentMap.delete(cls);
  }

  /** Moves the node and sends an event, unless it is already there. */
  pos(x: number, y: number): void {
    if (this.point.x === x && this.point.y === y) return;
    this.point.setTo(x, y);
    this.change(SNodeChangeFlag.POSITION, true);
  }

  get rotation(): number {
    return this._rotation;
  }

  set rotation(value: number) {
    this._rotation = value;
    this.change(SNodeChangeFlag.ROTATION, true);
  }

  pivot(x: number, y: number): void {
    this.pivotX = x;
    this.pivotY = y;
    this.change(SNodeChangeFlag.POSITION, true);
  }

  size(width: number, height: number): void {
    this.width = width;
    this.height = height;
    this.change(SNodeChangeFlag.SCALE, false);
  }

  scale(x: number, y: number): void {
    this.scaleX = x;
    this.scaleY = y;
    this.change(SNodeChangeFlag.SCALE, false);
  }

  /** The changes since the last read. They are reset one step after reading. */
  get changeFlags(): SNodeChangeFlag {
    if (this.flags !== SNodeChangeFlag.NONE) this.timer.frameOnce(1, this, this.clearChangeFlags);
    return this.flags;
  }

  /** Moves the child to the end if it is already here. */
  addChild(node: SNode): void {
    this.removeChild(node);
    this.childs.push(node);
  }

  removeChild(node: SNode): void {
    const at = this.childs.indexOf(node);
    if (at >= 0) this.childs.splice(at, 1);
  }

  get numChildren(): number {
    return this.childs.length;
  }

  private change(flag: SNodeChangeFlag, isAnnounced: boolean): void {
    this.flags |= flag;
    if (isAnnounced) this.event(SHEventType.POSITION_CHANGE);
  }

  private clearChangeFlags(): void {
    this.flags = SNodeChangeFlag.NONE;
  }
}
