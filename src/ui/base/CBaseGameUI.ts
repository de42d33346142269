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
// Imported here, so that the loader knows the bundle of all views when the first one is loaded.
import './ViewBundle';

const NODE_EVENTS: ReadonlySet<string> = new Set(Object.values(NodeEvent));
/** For nodes that are views themselves: the other view that listens to their taps. */
const tapUsers = new WeakMap<Node, CBaseGameUI>();
/** If the node moves farther than this under the finger, the touch is no tap. */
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

/** A tap that counts only if its node doesn't move. */
interface CheckedTap {
  handler: EventHandler;
  x: number;
  y: number;
}

/**
 * Base of everything that a player sees. `onInit` is called once. Each time the node becomes active, `regView` and
 * `onShow` are called, and `onHide` when it becomes inactive. Handlers are removed automatically: those of model events
 * and timers whenever the view is hidden, so subscribe to them in `regView`.
 */
export class CBaseGameUI extends Component {
  readonly timer: Timer = App.timer;
  /** The data that the view shows. Lists set it before the view is drawn. */
  // biome-ignore lint/suspicious/noExplicitAny: every view names its own data
  dataSource: any;
  /** True when `onInit` has been called. */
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

  /** Adds one handler for each node and event. Events that the engine's nodes don't have are ignored. */
  addListener(target: NodeLike, type: NodeEventType, handler: EventHandler): void {
    if (NODE_EVENTS.has(type)) this.#listen(toNode(target), type, type, handler);
  }

  /**
   * Handles taps on the node, unless a node inside it has handled them. If the node is a view with a handler of its
   * own, this one replaces it. The first handler of a node stays, so it can be added in every `onShow`. With
   * `checkMove` the tap doesn't count if the node has moved under the finger, as cells of a scrolled list do.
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
   * Sets the handler for taps on this view or one of its nodes. For items that are filled again and again: a new
   * handler replaces the last. A tap doesn't count if the item has moved. Without a handler, taps go to the nodes
   * around it.
   */
  setTap(handler: (() => unknown) | undefined, target: NodeLike = this): void {
    const node = toNode(target);
    this.#taps ??= new Map();
    this.#taps.set(node, handler);
    this.addClick(node, () => this.#taps?.get(node)?.(), true);
  }

  /** Subscribes to events of a model until the view is hidden. Two handlers with the same name count as one. */
  regViewFun<Type extends string>(model: Listener, types: Type | readonly Type[], handler: ModelHandler<Type>): void {
    for (const type of typeof types === 'string' ? [types] : types) this.#follow(model, type, handler);
  }

  unRegView(): void {
    for (const { model, type, handler } of this.#modelEvents.values()) model.off(type, this, handler);
    this.#modelEvents.clear();
  }

  /** Removes this view's listeners. Those of other views on the same nodes stay. */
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

  /** Calls `onInit` once. Subscribing there is an error, as the subscription would end with the first hiding. */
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
