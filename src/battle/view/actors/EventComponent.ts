import { EventfulComponent } from '#engine/scene/EventfulComponent';
import type { EventHandler } from '#framework/core/EventDispatcher';

/** A component whose events can also be sent and removed from outside. */
export class EventComponent extends EventfulComponent {
  addListener(type: string, caller: unknown, method: EventHandler, args?: unknown[]): this {
    this.events.on(type, caller, method, args);
    return this;
  }

  hasListener(type: string): boolean {
    return this.events.hasListener(type);
  }

  event(type: string, ...args: unknown[]): void {
    this.events.event(type, ...args);
  }

  offAll(type?: string): this {
    this.events.offAll(type);
    return this;
  }
}
