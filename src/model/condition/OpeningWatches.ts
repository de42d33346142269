import type { Listener } from '#framework/core/Listener';
import { onReset } from '#framework/modules/singletons';

/** The models whose events may change a condition, by event. */
export type EventModels = Record<string, Set<Listener>>;

/** A listener that waits until a function or a condition opens. Its event subscriptions are tagged with it. */
interface Watch {
  id: string;
  listener: Listener;
  callback: () => void;
  events: EventModels;
  isOpen: () => boolean;
}

/** Calls back each listener once when its function or condition has opened. */
export class OpeningWatches {
  private readonly watches = new Set<Watch>();

  constructor() {
    onReset(() => this.watches.clear());
  }

  /** Features subscribe again after every login, so the same subscription replaces the old one. */
  add(watch: Watch): void {
    for (const known of [...this.watches]) {
      const isSame = known.id === watch.id && known.listener === watch.listener && known.callback === watch.callback;
      if (isSame) this.drop(known);
    }
    this.watches.add(watch);
    const handler = (): void => this.fireIfOpen(watch);
    for (const [event, models] of Object.entries(watch.events)) {
      for (const model of models) watch.listener.regViewFun(model, event, handler, watch);
    }
  }

  remove(id: string, listener: Listener): void {
    for (const watch of [...this.watches]) if (watch.id === id && watch.listener === listener) this.drop(watch);
  }

  /** Calls back the listeners of all that is open, without waiting for an event. */
  fireAllOpen(): void {
    for (const watch of [...this.watches]) this.fireIfOpen(watch);
  }

  private fireIfOpen(watch: Watch): void {
    if (!this.watches.has(watch) || !watch.isOpen()) return;
    this.drop(watch);
    watch.callback.call(watch.listener);
  }

  private drop(watch: Watch): void {
    this.watches.delete(watch);
    watch.listener.unRegViewFun(watch.events, watch);
  }
}
