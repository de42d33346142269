import { Skeleton } from '#engine/spine/Skeleton';
import { App } from '#framework/App';
import { EventDispatcher, type EventHandler } from '#framework/core/EventDispatcher';
import { GID } from '#framework/core/GID';
import { isSpineEvent, SpineEvent, type SpineEventType } from './SpineEvent';

/**
 * A skeleton with event handlers. The end of an animation is announced on the next frame, and only once, so that a
 * handler may change the skeleton in any way.
 */
export class SpineSkeletonExt extends Skeleton {
  readonly idx: number = GID.getGID();
  private dispatcher: EventDispatcher | null = null;
  private readonly heardTypes = new Set<SpineEventType>();

  hasListener(type: string): boolean {
    return this.dispatcher?.hasListener(type) ?? false;
  }

  event(type: SpineEventType, data?: unknown): void {
    this.dispatcher?.event(type, data);
  }

  /** Returns null and adds no handler if skeletons have no such event. */
  on(type: string, caller: unknown, method: EventHandler, args?: unknown[]): this | null {
    const dispatcher = this.listenTo(type);
    dispatcher?.on(type, caller, method, args);
    return dispatcher && this;
  }

  once(type: string, caller: unknown, method: EventHandler, args?: unknown[]): this | null {
    const dispatcher = this.listenTo(type);
    dispatcher?.once(type, caller, method, args);
    return dispatcher && this;
  }

  off(type: string, caller: unknown, method: EventHandler): this {
    this.dispatcher?.off(type, caller, method);
    return this;
  }

  offAll(type?: string): this {
    this.dispatcher?.offAll(type);
    return this;
  }

  offAllCaller(caller: unknown): this {
    this.dispatcher?.offAllCaller(caller);
    return this;
  }

  /** Connects the handlers with the present data. */
  initListeners(): void {
    if (!this.isValid) {
      App.log.warn('spine组件已失效，无法设置事件监听器');
      return;
    }
    this.completeListener = this.interruptListener = null;
    for (const type of this.heardTypes) this.connect(type);
  }

  clearEvent(): void {
    this.completeListener = this.interruptListener = null;
    this.heardTypes.clear();
    this.offAll();
  }

  private listenTo(type: string): EventDispatcher | null {
    if (!isSpineEvent(type)) return null;
    this.dispatcher ??= new EventDispatcher();
    if (!this.heardTypes.has(type)) {
      this.heardTypes.add(type);
      if (this.skeletonData) this.connect(type);
    }
    return this.dispatcher;
  }

  private connect(type: SpineEventType): void {
    if (type === SpineEvent.COMPLETE) this.completeListener = () => App.timer.callLater(this, this.tellComplete);
    if (type === SpineEvent.STOP) this.interruptListener = () => App.timer.callLater(this, this.tellStop);
  }

  private tellComplete(): void {
    this.event(SpineEvent.COMPLETE);
  }

  private tellStop(): void {
    this.event(SpineEvent.STOP);
  }
}
