import { EventDispatcher, type EventHandler } from '#framework/core/EventDispatcher';
import { Component } from './Component';

/** A component with events of its own, separate from those of its node. */
export abstract class EventfulComponent extends Component {
  protected readonly events = new EventDispatcher();

  on(type: string, caller: unknown, method: EventHandler): this {
    this.events.on(type, caller, method);
    return this;
  }

  once(type: string, caller: unknown, method: EventHandler): this {
    this.events.once(type, caller, method);
    return this;
  }

  off(type: string, caller: unknown, method: EventHandler): this {
    this.events.off(type, caller, method);
    return this;
  }

  offAllCaller(caller: unknown): this {
    this.events.offAllCaller(caller);
    return this;
  }
}
