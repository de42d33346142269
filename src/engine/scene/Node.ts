import { GID } from '#framework/core/GID';
import { clamp } from '#framework/core/numbers';
import { Timer } from '#framework/core/Timer';
import { Widget } from '../layout/Widget';
import type { Graphics } from '../render/Graphics';
import type { Renderer } from '../render/Renderer';
import { type AnyClass, ClassRegistry } from './ClassRegistry';
import type { Component, NodeLike } from './Component';
import { NodeEvent, RenderLayer } from './NodeEvent';
import { Placement } from './Placement';

export interface Point {
  x: number;
  y: number;
}

/** Functions of upper layers that nodes need. Each layer sets its own at the start. */
export interface NodeServices {
  /** Gives a node back to the loader that has created it. */
  release: ((node: Node, isOnDestroy: boolean) => void) | null;
  /** Where `from` is for the camera of `to`, in world units. Null if one camera draws both. */
  acrossCameras: ((from: Node, to: Node) => Point | null) | null;
  /** Points that name no other node are in this node's space. */
  stage: Node | null;
}

const DEGREES = Math.PI / 180;

/**
 * One element of the scene, with a place, a size, children and components. y points upwards, angles are in degrees
 * counter-clockwise, and a child's position counts from its parent's anchor point. A node can be hidden in two ways:
 * `visible = false` stops drawing and touches, but its components keep running; `active = false`, or removing it from
 * its parent, disables them.
 */
export class Node extends Placement {
  /** True if anything visible has changed since the last frame was drawn. */
  static hasChanged = true;
  static readonly services: NodeServices = { release: null, acrossCameras: null, stage: null };

  /** Only the layers of the screen have this. */
  declare readonly nx$layerName?: string;
  name: string;
  readonly id: number = GID.getGID();
  readonly children: Node[] = [];
  readonly components: Component[] = [];
  isValid = true;
  /** The opposite of `isValid`, which the timer reads. */
  destroyed = false;
  /** True if children are drawn only inside of this node's rectangle. A `Mask` sets it. */
  clipsChildren = false;
  /** True if this node and everything in it take no touches. */
  isTouchPaused = false;

  private isSceneRoot = false;
  private _parent: Node | null = null;
  private _active = true;
  private _activeInHierarchy = false;
  private _hidden = false;
  private _display = true;
  private _layer: number = RenderLayer.UI_2D;
  private _renderer: Renderer | null | undefined;

  constructor(name = 'Node') {
    super();
    this.name = name;
  }

  // Tree

  get parent(): Node | null {
    return this._parent;
  }

  set parent(value: Node | null) {
    if (value === this._parent) return;
    if (value) value.insert(this, value.children.length);
    else this.removeSelf();
  }

  get activeInHierarchy(): boolean {
    return this._activeInHierarchy;
  }

  get active(): boolean {
    return this._active;
  }

  set active(value: boolean) {
    if (this._active === value) return;
    this._active = value;
    this._parent?.markDirty();
    this.refreshActivity();
  }

  addChild(child: NodeLike): this {
    return this.addChildLast(child);
  }

  /** Adds a node as the last child, which is drawn on top. A child of this node is moved there. */
  addChildLast(child: NodeLike): this {
    this.insert(toNode(child), this.children.length);
    return this;
  }

  addChildAt(child: NodeLike, index: number): this {
    this.insert(toNode(child), index);
    return this;
  }

  getChildAt(index: number): Node | undefined {
    return this.children[index];
  }

  getChildByName(name: string): Node | undefined {
    return this.children.find((child) => child.name === name);
  }

  getSiblingIndex(): number {
    return this._parent ? this._parent.children.indexOf(this) : 0;
  }

  setSiblingIndex(index: number): void {
    this._parent?.insert(this, index);
  }

  /** Removes the node from its parent, without destroying it. */
  removeSelf(): this {
    const parent = this._parent;
    if (!parent) return this;
    parent.children.splice(parent.children.indexOf(this), 1);
    this._parent = null;
    parent.markDirty();
    this.refreshActivity();
    parent.event(NodeEvent.CHILD_REMOVED, this);
    this.event(NodeEvent.PARENT_CHANGED);
    return this;
  }

  /** Destroys the node with its components and children at once. In their last hooks `isValid` is false already. */
  destroy(): void {
    if (!this.isValid) return;
    this.isValid = false;
    this.destroyed = true;
    this.removeSelf();
    for (const child of [...this.children]) child.destroy();
    for (const component of [...this.components]) component.destroy();
    this.event(NodeEvent.NODE_DESTROYED);
    this.offAll();
  }

  /** Gives the node back to the loader, which keeps, hides or destroys it. */
  release(isOnDestroy = false): this {
    Node.services.release?.(this, isOnDestroy);
    return this;
  }

  /** Makes this node the root of the running scene. Only the director calls it. */
  becomeSceneRoot(): void {
    this.isSceneRoot = true;
    this.refreshActivity();
  }

  // Components

  /** By class, subclasses included, or by registered class name. */
  getComponent<T>(cls: AnyClass<T> | string): T | null {
    const wanted = typeof cls === 'string' ? ClassRegistry.byName(cls) : cls;
    if (!wanted) return null;
    for (const component of this.components) if (component instanceof wanted) return component as T;
    return null;
  }

  addComponent<T extends Component>(cls: new () => T): T {
    return this.attachComponent(new cls());
  }

  /** Adds a component that was created before its node. */
  attachComponent<T extends Component>(component: T): T {
    (component as { node: Node }).node = this;
    this.components.push(component);
    this._renderer = undefined;
    this.markDirty();
    if (this._activeInHierarchy) component.refreshRunning();
    return component;
  }

  /** Called by a component that is destroyed. */
  forgetComponent(component: Component): void {
    this.components.splice(this.components.indexOf(component), 1);
    this.offAllCaller(component);
    if (this._renderer === component) this.markDirty();
    this._renderer = undefined;
  }

  /** The first component of the class on this node or below it, parents first. */
  getComponentInChildren<T>(cls: AnyClass<T> | string): T | null {
    const own = this.getComponent(cls);
    if (own) return own;
    for (const child of this.children) {
      const found = child.getComponentInChildren(cls);
      if (found) return found;
    }
    return null;
  }

  get renderer(): Renderer | null {
    if (this._renderer === undefined) {
      this._renderer =
        (this.components.find((component) => (component as Renderer).isRenderer) as Renderer | undefined) ?? null;
    }
    return this._renderer;
  }

  /** The node itself, as it has the members for size and anchor. */
  get uiTransform(): Node {
    return this;
  }

  get uiGraphics(): Graphics | null {
    return this.getComponent<Graphics>('Graphics');
  }

  // Alignment to the parent's edges; NaN without an enabled widget

  get wleft(): number {
    return this.widgetValue('left');
  }
  set wleft(value: number) {
    this.needWidget().alignEdge('left', value);
  }

  get wright(): number {
    return this.widgetValue('right');
  }
  set wright(value: number) {
    this.needWidget().alignEdge('right', value);
  }

  get wtop(): number {
    return this.widgetValue('top');
  }
  set wtop(value: number) {
    this.needWidget().alignEdge('top', value);
  }

  get wbottom(): number {
    return this.widgetValue('bottom');
  }
  set wbottom(value: number) {
    this.needWidget().alignEdge('bottom', value);
  }

  get wcenterX(): number {
    return this.widgetValue('horizontalCenter');
  }
  set wcenterX(value: number) {
    this.needWidget().alignCenter('horizontalCenter', value);
  }

  get wcenterY(): number {
    return this.widgetValue('verticalCenter');
  }
  set wcenterY(value: number) {
    this.needWidget().alignCenter('verticalCenter', value);
  }

  get sidedAlign(): number {
    return this.widgetValue('allSides');
  }
  set sidedAlign(value: number) {
    this.needWidget().alignAllSides(value);
  }

  // Looks

  /** Opacity from 0 to 1, multiplied down the tree. */
  get alpha(): number {
    return this.place.alpha;
  }
  set alpha(value: number) {
    // Animations that swing past their end set values above 1.
    const alpha = clamp(value, 0, 1);
    if (this.place.alpha === alpha) return;
    this.place.alpha = alpha;
    this.markDirty();
  }

  /** A hidden node stays active. Setting true also activates it. */
  get visible(): boolean {
    return this._active && !this._hidden;
  }
  set visible(value: boolean) {
    if (this.visible === value) return;
    // If the layout has made the node transparent and code has never hidden it, it should become visible now.
    if (value && !this._hidden && this.place.alpha === 0) this.place.alpha = 1;
    this._hidden = !value;
    this._parent?.markDirty();
    if (value) this.active = true;
    for (let i = this.components.length - 1; i >= 0; i--) this.components[i]?.onVisible?.(value);
    // Layouts and widgets are told on the next frame.
    if (this.isValid) Timer.gSysTimer.frameOnce(1, this, this.announceVisibility);
  }

  /** Whether the node and its layer are visible. Nodes between them aren't checked. */
  get visibleInHierarchy(): boolean {
    if (!this.visible) return false;
    for (let node: Node | null = this; node; node = node._parent) if (node.nx$layerName) return node.visible;
    return true;
  }

  /** Switches only drawing. Unlike `visible`, this doesn't affect layouts or touches. */
  get setDisplay(): boolean {
    return this._active && this._display;
  }
  set setDisplay(value: boolean) {
    if (this._display === value) return;
    this._display = value;
    this.displayTree(value);
  }

  /** The colour "#rrggbb" with which the node is drawn. Undefined if nothing draws it. */
  get color(): string | undefined {
    return this.renderer?.color;
  }
  set color(value: string) {
    if (this.renderer) this.renderer.color = value;
  }

  get gray(): boolean {
    return this.renderer?.gray ?? false;
  }
  set gray(value: boolean) {
    if (this.renderer) this.renderer.gray = value;
  }

  /** Greys the node and everything below it. */
  setGray(gray: boolean): this {
    this.gray = gray;
    for (const child of this.children) child.setGray(gray);
    return this;
  }

  /** The bit of the render layer. Children have their own. */
  get layer(): number {
    return this._layer;
  }
  set layer(value: number) {
    if (this._layer === value) return;
    this._layer = value;
    this.markDirty();
  }

  /** Changes of a hidden node need no new frame. */
  override markDirty(): void {
    if (Node.hasChanged || !this._activeInHierarchy) return;
    for (let node: Node | null = this; node; node = node._parent) if (node._hidden) return;
    Node.hasChanged = true;
  }

  // Spaces

  /** Changes the given point in place. */
  localToWorld(point: Point): Point {
    for (let node: Node | null = this; node; node = node._parent) {
      const { place } = node;
      const x = point.x * place.scaleX;
      const y = point.y * place.scaleY;
      if (place.angle === 0) {
        point.x = x + place.x;
        point.y = y + place.y;
      } else {
        const cos = Math.cos(place.angle * DEGREES);
        const sin = Math.sin(place.angle * DEGREES);
        point.x = x * cos - y * sin + place.x;
        point.y = x * sin + y * cos + place.y;
      }
    }
    return point;
  }

  /** Changes the given point in place. */
  worldToLocal(point: Point): Point {
    this._parent?.worldToLocal(point);
    return this.parentToLocal(point);
  }

  /** Changes the given point in place. */
  parentToLocal(point: Point): Point {
    const { place } = this;
    const x = point.x - place.x;
    const y = point.y - place.y;
    const cos = Math.cos(place.angle * DEGREES);
    const sin = Math.sin(place.angle * DEGREES);
    point.x = (x * cos + y * sin) / (place.scaleX || 1);
    point.y = (y * cos - x * sin) / (place.scaleY || 1);
    return point;
  }

  /** Converts a point to the space of `target`, or to world space. Between cameras it keeps its place on the screen. */
  localToGlobal(point: Point, target?: NodeLike): Point {
    const to = target && toNode(target);
    const seen = to && Node.services.acrossCameras?.(this, to);
    if (seen) return to.worldToLocal({ x: seen.x, y: seen.y });
    this.localToWorld(point);
    return to ? to.worldToLocal(point) : point;
  }

  /** Converts a point from the space of `from`, by default the stage, to this node's. */
  globalToLocal(point: Point, from?: NodeLike): Point {
    const source = from ? toNode(from) : Node.services.stage;
    source?.localToWorld(point);
    return this.worldToLocal(point);
  }

  get worldX(): number {
    return this.localToWorld({ x: 0, y: 0 }).x;
  }

  get worldY(): number {
    return this.localToWorld({ x: 0, y: 0 }).y;
  }

  private insert(child: Node, index: number): void {
    if (!child.isValid) throw new Error(`Node "${child.name}" was destroyed and cannot be added to "${this.name}"`);
    if (!this.isValid) throw new Error(`Node "${this.name}" was destroyed and takes no child "${child.name}"`);
    for (let node: Node | null = this; node; node = node._parent) {
      if (node === child) throw new Error(`Node "${child.name}" cannot be added below itself`);
    }
    const before = child._parent;
    if (before === this) {
      const from = this.children.indexOf(child);
      const to = Math.max(0, Math.min(index, this.children.length - 1));
      if (from === to) return;
      this.children.splice(from, 1);
      this.children.splice(to, 0, child);
      this.markDirty();
      this.event(NodeEvent.CHILD_ORDER_CHANGED);
      return;
    }
    if (before) {
      before.children.splice(before.children.indexOf(child), 1);
      before.markDirty();
    }
    this.children.splice(Math.max(0, Math.min(index, this.children.length)), 0, child);
    child._parent = this;
    this.markDirty();
    if (before) before.event(NodeEvent.CHILD_REMOVED, child);
    child.refreshActivity();
    this.event(NodeEvent.CHILD_ADDED, child);
    child.event(NodeEvent.PARENT_CHANGED);
  }

  /** Parents become active before their children. A component may change the tree in its hooks. */
  private refreshActivity(): void {
    const shouldBeActive = this.isValid && this._active && (this.isSceneRoot || !!this._parent?._activeInHierarchy);
    if (shouldBeActive === this._activeInHierarchy) return;
    this._activeInHierarchy = shouldBeActive;
    for (const component of [...this.components]) component.refreshRunning();
    for (const child of [...this.children]) {
      if (this._activeInHierarchy !== shouldBeActive) return;
      if (child._parent === this) child.refreshActivity();
    }
    this.event(NodeEvent.ACTIVE_IN_HIERARCHY_CHANGED);
  }

  private announceVisibility(): void {
    this.event(NodeEvent.SIZE_CHANGED);
    this.event(NodeEvent.ACTIVE_IN_HIERARCHY_CHANGED);
  }

  private displayTree(on: boolean): void {
    this.renderer?.setDisplay(on);
    for (const child of this.children) child.displayTree(on);
  }

  private widgetValue(
    key: 'left' | 'right' | 'top' | 'bottom' | 'horizontalCenter' | 'verticalCenter' | 'allSides',
  ): number {
    const widget = this.getComponent(Widget);
    return widget?.enabled ? widget[key] : Number.NaN;
  }

  private needWidget(): Widget {
    const widget = this.getComponent(Widget) ?? this.addComponent(Widget);
    widget.enabled = true;
    return widget;
  }
}

/** The node itself, or the node of a component. */
export function toNode(target: NodeLike): Node {
  return (target as Component).__isComponent ? (target as Component).node : (target as Node);
}
