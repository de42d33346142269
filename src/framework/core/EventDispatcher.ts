import { ErrorHook } from './ErrorHook';

// biome-ignore lint/suspicious/noExplicitAny: handlers name their own parameters
export type EventHandler = (...args: any[]) => unknown;

interface Subscription {
  caller: unknown;
  method: EventHandler;
  args: unknown[] | undefined;
  once: boolean;
  dead: boolean;
}

/**
 * Plain event source: handlers run at once, in the order in which they were registered.
 * One registration per type, caller and method.
 */
export class EventDispatcher {
  private subscriptions: Map<string, Subscription[]> | undefined;

  /** `args` are passed before the arguments of the event. */
  on(type: string, caller: unknown, method: EventHandler, args?: unknown[]): this {
    this.subscribe(type, caller, method, args, false);
    return this;
  }

  once(type: string, caller: unknown, method: EventHandler, args?: unknown[]): this {
    this.subscribe(type, caller, method, args, true);
    return this;
  }

  off(type: string, caller: unknown, method: EventHandler): this {
    this.drop(type, (entry) => entry.caller === caller && entry.method === method);
    return this;
  }

  /** Removes all handlers of a type, or without a type those of all types. */
  offAll(type?: string): this {
    if (!this.subscriptions) return this;
    const types = type === undefined ? [...this.subscriptions.keys()] : [type];
    for (const each of types) this.drop(each, () => true);
    return this;
  }

  offAllCaller(caller: unknown): this {
    if (!this.subscriptions) return this;
    for (const type of [...this.subscriptions.keys()]) this.drop(type, (entry) => entry.caller === caller);
    return this;
  }

  hasListener(type: string): boolean {
    return this.subscriptions?.has(type) ?? false;
  }

  /** Returns whether there were any handlers. Those added during the event are first called at the next one. */
  event(type: string, ...args: unknown[]): boolean {
    const entries = this.subscriptions?.get(type);
    if (!entries) return false;
    for (const entry of entries) {
      if (entry.dead) continue;
      if (entry.once) this.off(type, entry.caller, entry.method);
      try {
        if (entry.args) entry.method.call(entry.caller, ...entry.args, ...args);
        else entry.method.apply(entry.caller, args);
      } catch (error) {
        ErrorHook.report(error, `event ${type}`);
      }
    }
    return true;
  }

  private subscribe(
    type: string,
    caller: unknown,
    method: EventHandler,
    args: unknown[] | undefined,
    once: boolean,
  ): void {
    this.subscriptions ??= new Map();
    const entries = this.subscriptions.get(type);
    const known = entries?.find((entry) => entry.caller === caller && entry.method === method);
    if (known) {
      known.args = args;
      known.once = once;
      return;
    }
    const entry: Subscription = { caller, method, args, once, dead: false };
    // Copied, because a running event goes through the list with which it started.
    this.subscriptions.set(type, entries ? [...entries, entry] : [entry]);
  }

  private drop(type: string, matches: (entry: Subscription) => boolean): void {
    const entries = this.subscriptions?.get(type);
    if (!entries?.some(matches)) return;
    const kept: Subscription[] = [];
    for (const entry of entries) {
      if (matches(entry)) entry.dead = true;
      else kept.push(entry);
    }
    if (kept.length > 0) this.subscriptions?.set(type, kept);
    else this.subscriptions?.delete(type);
  }
}
