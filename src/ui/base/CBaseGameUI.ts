import { UITouch } from '#engine/input/UITouch';
import { Widget } from '#engine/layout/Widget';
import { Component, type NodeLike } from '#engine/scene/Component';
import { type Node, toNode } from '#engine/scene/Node';
import { NodeEvent, type NodeEventType } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { ErrorHook } from '#framework/core/ErrorHook';
import type { EventHandler } from '#framework/core/EventDispatcher';
import type { Listener, ModelHandler } from '#framework/core/Listener';
import type { Timer } from '#framework/core/Timer';
// With the first view the loader learns where all views come from.
import './ViewBundle';

const NODE_EVENTS: ReadonlySet<string> = new Set(Object.values(NodeEvent));
/** The view that listens to taps on a node, where the node is another view. */
const tapUsers = new WeakMap<Node, CBaseGameUI>();
/** Units that a node may move under a finger which still means it as a tap. */
const TAP_SLACK = 10;

interface NodeSubscription {
  node: Node;
  type: string;
  handler: EventHandler;
}

interface ModelSubscription {
  model: Listener;
  type: string;
  handler: ModelHandler;
}

/** A tap that counts only while its node keeps still. */
interface CheckedTap {
  handler: EventHandler;
  x: number;
  y: number;
}

/**
 * Base of everything that a player sees. `onInit` runs once; then, each time the node becomes active,
 * `regView` and `onShow`, and `onHide` when it no longer is. Taps and model events are dropped by
 * themselves: model events and timers with every hiding, so subscribe to them in `regView`.
 */
export class CBaseGameUI extends Component {
  readonly timer: Timer = App.timer;
  /** What the view shows; lists write it before they have the view drawn. */
  // biome-ignore lint/suspicious/noExplicitAny: every view names its own data
  dataSource: any;
  /** `onInit` has run. */
  __nxIsInit = false;
  #nodeEvents = new Map<string, NodeSubscription>();
  #modelEvents = new Map<string, ModelSubscription>();
  #checkedTaps: Map<Node, CheckedTap> | undefined;
  #taps: Map<Node, (() => unknown) | undefined> | undefined;

  onInit?(): void;
  regView?(): void;
  // biome-ignore lint/suspicious/noExplicitAny: every view names its own parameters
  onShow?(...params: any[]): void;
  onHide?(): void;

  override onEnable(): void {
    this.openLifeCycle();
  }

  override onDisable(): void {
    this.unRegView();
    this.timer.clearAll(this);
    this.onHide?.();
  }

  override onNXDestroy(): void {
    if (!this.isLoaded && App.config?.isDebug) App.log.log(`节点是失活的,被销毁了，起作用了${this.node.name}`);
    this.clear();
  }

  /** One handler for each node and event; anything but an event of the engine's nodes is ignored. */
  addListener(target: NodeLike, type: NodeEventType, handler: EventHandler): void {
    if (NODE_EVENTS.has(type)) this.#listen(toNode(target), type, type, handler);
  }

  /**
   * A tap on the node, unless a node inside it has a handler that took it. On a view that has a handler of its own, this
   * one holds. The first handler of a node stays, so this may be called at every showing. With `checkMove` a node that
   * moved under the finger, such as a cell of a scrolled list, was not tapped.
   */
  addClick(target: NodeLike, handler: EventHandler, checkMove = false): void {
    if (!handler) return;
    const node = toNode(target);
    const key = `${node.id}_vclick`;
    if (this.#nodeEvents.has(key)) return;
    if (node !== this.node) tapUsers.set(node, this);
    if (!checkMove) {
      const tap = (touch: unknown) => this.#takeTap(node, touch) && handler.call(this, touch);
      this.#listen(node, NodeEvent.TOUCH_END, 'vclick', tap);
      return;
    }
    this.#checkedTaps ??= new Map();
    this.#checkedTaps.set(node, { handler, x: 0, y: 0 });
    this.#listen(node, NodeEvent.TOUCH_START, 'vclickStart', this.#startCheckedTap);
    this.#listen(node, NodeEvent.TOUCH_END, 'vclick', this.#endCheckedTap);
  }

  /**
   * What a tap on this view or on a node of it does now, for items that are filled again and again: the last handler
   * holds. An item that moved under the finger was not tapped. Without a handler the tap goes to what lies around.
   */
  setTap(handler: (() => unknown) | undefined, target: NodeLike = this): void {
    const node = toNode(target);
    this.#taps ??= new Map();
    this.#taps.set(node, handler);
    this.addClick(node, () => this.#taps?.get(node)?.(), true);
  }

  /** Subscribes to one or several events of a model until the view is hidden. Two handlers of one name count as one. */
  regViewFun<Type extends string>(model: Listener, types: Type | readonly Type[], handler: ModelHandler<Type>): void {
    for (const type of typeof types === 'string' ? [types] : types) this.#follow(model, type, handler);
  }

  unRegView(): void {
    for (const { model, type, handler } of this.#modelEvents.values()) model.off(type, this, handler);
    this.#modelEvents.clear();
  }

  /** Takes off what this view listens to; other views may go on using the nodes. */
  offAllEvent(): void {
    for (const { node, type, handler } of this.#nodeEvents.values()) if (node.isValid) node.off(type, this, handler);
    this.#nodeEvents.clear();
    this.#checkedTaps = this.#taps = undefined;
  }

  clear(): void {
    this.unRegView();
    this.offAllEvent();
    this.timer.clearAll(this);
  }

  setWidgetDirty(): void {
    this.node.getComponent(Widget)?.setDirty();
  }

  protected openLifeCycle(): void {
    this.initOnce();
    this.regView?.();
    this.onShow?.();
  }

  /** The first showing. What it subscribes to would be gone with the first hiding, and never come back. */
  protected initOnce(): void {
    if (this.__nxIsInit) return;
    this.__nxIsInit = true;
    const { size } = this.#modelEvents;
    this.onInit?.();
    if (this.#modelEvents.size === size) return;
    ErrorHook.report(new Error(`${this.constructor.name} follows a model from onInit on: do it in regView`), 'view');
  }

  #follow<Type extends string>(model: Listener, type: Type, handler: ModelHandler<Type>): void {
    const key = `${model.idx}.${type}.${handler.name}`;
    if (this.#modelEvents.has(key)) {
      if (App.config?.isDebug) {
        const names = `${this.constructor.name}类里 多次注册监听${model.constructor.name}.${type}事件`;
        App.log.warn('重复注册监听', names);
      }
      return;
    }
    if (model.on(type, this, handler)) this.#modelEvents.set(key, { model, type, handler });
  }

  #listen(node: Node, type: NodeEventType, name: string, handler: EventHandler): void {
    const key = `${node.id}_${name}`;
    if (this.#nodeEvents.has(key)) return;
    this.#nodeEvents.set(key, { node, type, handler });
    node.on(type, this, handler);
  }

  #startCheckedTap(touch: { currentTarget: Node }): void {
    const node = touch.currentTarget;
    const tap = this.#checkedTaps?.get(node);
    if (tap) [tap.x, tap.y] = [node.worldX, node.worldY];
  }

  #endCheckedTap(touch: { currentTarget: Node }): void {
    const node = touch.currentTarget;
    const tap = this.#checkedTaps?.get(node);
    if (!tap) return;
    const isMoved = Math.abs(node.worldX - tap.x) > TAP_SLACK || Math.abs(node.worldY - tap.y) > TAP_SLACK;
    if (!isMoved && this.#takeTap(node, touch)) tap.handler.call(this, touch);
  }

  #takeTap(node: Node, touch: unknown): boolean {
    const user = tapUsers.get(node) ?? this;
    const isLeftToUser = node === this.node && user !== this && user.#wantsTap(node);
    return !isLeftToUser && this.#wantsTap(node) && UITouch.takeTap(touch, this);
  }

  #wantsTap(node: Node): boolean {
    return this.#nodeEvents.has(`${node.id}_vclick`) && !(this.#taps?.has(node) && !this.#taps.get(node));
  }
}
