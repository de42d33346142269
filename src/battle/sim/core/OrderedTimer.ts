import { ErrorHook } from '#framework/core/ErrorHook';
import { NX_CLEAR_ALL, Timer } from '#framework/core/Timer';
import type { TimerHandler, TimerMethod } from '#framework/core/TimerHandler';

/** Emptied entries that a pass in list order tolerates before it drops them. */
const MAX_EMPTIED = 22;

/**
 * Runs the entries of a battle by due time and then by number. The list is always kept in that order, so that
 * nothing has to be sorted while time passes.
 */
export abstract class OrderedTimer extends Timer {
  /** Battle time of the entry that runs now, or ran last. */
  sceneTime = 0;
  /** Due time of the entry that runs now; 0 between entries. */
  sceneCount = 0;
  /** Set it after changing the due time or the number of an entry. */
  needSort = false;

  /** Otherwise entries run as they stand in the list: cheaper, and good enough where nobody repeats the battle. */
  protected isOrdered = true;
  /** Entries were made or moved on since the list was last put in order. */
  protected hasChanged = false;
  private hasEmptied = false;
  private _gid = 1;
  private _handlerGid = 1;
  private filterGid = new Set<number>();

  /** Number of the entry that runs now, or ran last. */
  getHandlerGid(): number {
    return this._handlerGid;
  }

  override clear(caller: unknown, method: TimerMethod): void {
    super.clear(caller, method);
    this.hasEmptied = true;
  }

  /** Without a caller: every entry. */
  override clearAll(caller: unknown = NX_CLEAR_ALL): void {
    super.clearAll(caller);
    this.hasEmptied = true;
    if (caller === NX_CLEAR_ALL) this._clearHandlers();
  }

  /** This number is never handed out: an entry that replays a recorded act gets it by hand. */
  addFilterGid(gid: number): void {
    this.filterGid.add(gid);
  }

  increaseGid(): number {
    let gid = this._gid++;
    while (this.filterGid.has(gid)) gid = this._gid++;
    return gid;
  }

  /** Back to time 0 without entries. */
  override reset(): void {
    super.reset();
    this.filterGid.clear();
    this._gid = 1;
    this.sceneTime = this.sceneCount = 0;
    this.needSort = this.hasChanged = this.hasEmptied = false;
  }

  /** By due time, then by number; the emptied ones are dropped. */
  sortHandlers(): void {
    this._clearHandlers();
    this._handlers.sort(compare);
    this.needSort = false;
  }

  override _clearHandlers(): void {
    super._clearHandlers();
    this.hasEmptied = false;
  }

  /** Lets that much time pass. */
  protected pass(length: number): void {
    this._delta = length;
    this.currTimer += length;
    if (this._handlers.length === 0) return;
    if (this.isOrdered) this.runInOrder();
    else this.runInListOrder();
    this.sceneCount = 0;
  }

  /**
   * The first entry runs while it is due; what an entry made or moved takes its place before the next one.
   * After an entry that changed nothing, the pass ends at one that was emptied meanwhile: the server does the same.
   */
  private runInOrder(): void {
    const handlers = this._handlers;
    this.hasChanged = true;
    this.settle();
    for (;;) {
      const handler = handlers[0];
      if (!handler?.method || handler.exeTime > this.currTimer) return;
      handlers.shift();
      this.enter(handler);
      if (handler.repeat) {
        handler.exeTime = this.sceneCount + handler.delay;
        handler._stopwatch = this.sceneTime + handler.delay;
        handler._gid = this.increaseGid();
        handlers.splice(this.rankOf(handler), 0, handler);
        this.hasChanged = true;
        this.run(handler, false);
        if (!handler.method) this.hasEmptied = true;
      } else {
        this.forget(this.byKey, handler);
        this.run(handler, true);
      }
      this.settle();
    }
  }

  private runInListOrder(): void {
    const handlers = this._handlers;
    let emptied = 0;
    for (let i = 0; i < handlers.length; i++) {
      const handler = handlers[i] as TimerHandler;
      if (!handler.method) {
        emptied++;
        continue;
      }
      if (handler.exeTime > this.currTimer) continue;
      this.enter(handler);
      if (handler.repeat) {
        handler.exeTime += handler.delay;
        handler._stopwatch += handler.delay;
        handler._gid = this.increaseGid();
      }
      this.run(handler, !handler.repeat);
    }
    if (emptied > MAX_EMPTIED) this._clearHandlers();
  }

  private enter(handler: TimerHandler): void {
    this.sceneTime = handler._stopwatch;
    this.sceneCount = handler.exeTime;
    this._handlerGid = handler._gid;
  }

  private run(handler: TimerHandler, once: boolean): void {
    try {
      handler.run(once);
    } catch (error) {
      ErrorHook.report(error, 'battle clock');
    }
  }

  /** Puts the list in order after a change; without one it stays as it is, emptied entries included. */
  protected settle(): void {
    if (this.needSort) this.sortHandlers();
    else if (this.hasChanged && this.hasEmptied) this._clearHandlers();
    this.hasChanged = false;
  }

  /** Moves an entry, new or due at another time, to its place among the others. */
  protected place(handler: TimerHandler): void {
    const handlers = this._handlers;
    const at = handlers.lastIndexOf(handler);
    if (at < 0) return;
    handlers.splice(at, 1);
    handlers.splice(this.rankOf(handler), 0, handler);
  }

  private rankOf(handler: TimerHandler): number {
    const handlers = this._handlers;
    let low = 0;
    let high = handlers.length;
    while (low < high) {
      const middle = (low + high) >> 1;
      if (compare(handlers[middle] as TimerHandler, handler) > 0) high = middle;
      else low = middle + 1;
    }
    return low;
  }
}

function compare(a: TimerHandler, b: TimerHandler): number {
  return a.exeTime - b.exeTime || a._gid - b._gid;
}
