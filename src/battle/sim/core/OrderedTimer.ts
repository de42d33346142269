import { ErrorHook } from '#framework/core/ErrorHook';
import { NX_CLEAR_ALL, Timer } from '#framework/core/Timer';
import type { TimerHandler, TimerMethod } from '#framework/core/TimerHandler';

/** How many cleared entries may stay in the list before an unordered pass removes them. */
const MAX_EMPTIED = 22;

/**
 * Runs the entries of a battle by due time and then by number. The list is always kept in this order, so that it
 * doesn't have to be sorted at each step.
 */
export abstract class OrderedTimer extends Timer {
  /** Battle time of the running entry, or of the last one. */
  sceneTime = 0;
  /** Due time of the running entry. 0 between entries. */
  sceneCount = 0;
  /** Set this after changing the due time or the number of an entry. */
  needSort = false;

  /** If false, entries run in the order of the list. This is faster, and enough for battles that nobody repeats. */
  protected isOrdered = true;
  /** True if entries were added or moved since the list was last sorted. */
  protected hasChanged = false;
  private hasEmptied = false;
  private _gid = 1;
  private _handlerGid = 1;
  private filterGid = new Set<number>();

  /** Number of the running entry, or of the last one. */
  getHandlerGid(): number {
    return this._handlerGid;
  }

  override clear(caller: unknown, method: TimerMethod): void {
    super.clear(caller, method);
    this.hasEmptied = true;
  }

  /** Clears all entries if no caller is given. */
  override clearAll(caller: unknown = NX_CLEAR_ALL): void {
    super.clearAll(caller);
    this.hasEmptied = true;
    if (caller === NX_CLEAR_ALL) this._clearHandlers();
  }

  /** Reserves this number for an entry that repeats a recorded action. */
  addFilterGid(gid: number): void {
    this.filterGid.add(gid);
  }

  increaseGid(): number {
    let gid = this._gid++;
    while (this.filterGid.has(gid)) gid = this._gid++;
    return gid;
  }

  /** Returns to time 0 and removes all entries. */
  override reset(): void {
    super.reset();
    this.filterGid.clear();
    this._gid = 1;
    this.sceneTime = this.sceneCount = 0;
    this.needSort = this.hasChanged = this.hasEmptied = false;
  }

  /** Sorts the entries by due time and then by number, and removes the cleared ones. */
  sortHandlers(): void {
    this._clearHandlers();
    this._handlers.sort(compare);
    this.needSort = false;
  }

  override _clearHandlers(): void {
    super._clearHandlers();
    this.hasEmptied = false;
  }

  /** Lets this much time pass. */
  protected pass(length: number): void {
    this._delta = length;
    this.currTimer += length;
    if (this._handlers.length === 0) return;
    if (this.isOrdered) this.runInOrder();
    else this.runInListOrder();
    this.sceneCount = 0;
  }

  /**
   * Runs the first entry while it is due. Entries that it has added or moved are sorted in before the next one. As on
   * the server, an entry that changed nothing is followed by the end of the pass if the next one was cleared.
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

  /** Sorts the list after a change. Without one it stays as it is, with its cleared entries. */
  protected settle(): void {
    if (this.needSort) this.sortHandlers();
    else if (this.hasChanged && this.hasEmptied) this._clearHandlers();
    this.hasChanged = false;
  }

  /** Moves an entry that is new or has another due time to its place in the order. */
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
