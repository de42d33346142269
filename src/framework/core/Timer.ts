import { ErrorHook } from './ErrorHook';
import { type TimerArgs, TimerHandler, type TimerMethod } from './TimerHandler';

/** As the caller of `clearAll`, it stands for every entry of the timer. */
export const NX_CLEAR_ALL = 'NX_CLEAR_ALL';

type HandlersByMethod = Map<TimerMethod, TimerHandler>;

/**
 * The scheduler of every delayed or repeated call. It has no clock of its own: its owner calls `step` once a frame. An
 * entry is identified by its caller and method. A second request with the same two replaces the first, unless `cover`
 * is false.
 */
export class Timer {
  /** The longest frame that loops make up for. The rest of a longer one, which was a stall, is left out. */
  static readonly LONGEST_FRAME_MS = 250;
  /** The timer that the frame loop steps. Other code uses it as `App.timer`. */
  static readonly gSysTimer: Timer = new Timer();

  /** Speed factor, for derived clocks. */
  scale = 1;
  currTimer = 0;
  currFrame = 0;
  _delta = 0;
  _handlers: TimerHandler[] = [];
  protected _paused = false;
  protected readonly byKey = new Map<unknown, HandlersByMethod>();
  private laters: TimerHandler[] = [];
  // Emptied lists, entries and maps that are used again, as each frame has many such calls.
  private spareLaters: TimerHandler[] = [];
  private readonly spareHandlers: TimerHandler[] = [];
  private readonly spareMaps: HandlersByMethod[] = [];
  private readonly laterByKey = new Map<unknown, HandlersByMethod>();
  private readonly due: TimerHandler[] = [];

  /** Milliseconds of the last step. */
  get delta(): number {
    return this._delta;
  }

  once<Args extends unknown[]>(
    delay: number,
    caller: unknown,
    method: TimerMethod<Args>,
    args?: TimerArgs<Args>,
    cover = true,
  ): TimerHandler | undefined {
    return this._create(false, false, delay, caller, method, args, cover);
  }

  /** Calls the method after each interval of `delay` ms. With `jumpFrame` a long frame makes up for missed calls. */
  loop<Args extends unknown[]>(
    delay: number,
    caller: unknown,
    method: TimerMethod<Args>,
    args?: TimerArgs<Args>,
    cover = true,
    jumpFrame = false,
  ): TimerHandler | undefined {
    const handler = this._create(false, true, delay, caller, method, args, cover);
    if (handler) handler.jumpFrame = jumpFrame;
    return handler;
  }

  frameOnce<Args extends unknown[]>(
    delay: number,
    caller: unknown,
    method: TimerMethod<Args>,
    args?: TimerArgs<Args>,
    cover = true,
  ): TimerHandler | undefined {
    return this._create(true, false, delay, caller, method, args, cover);
  }

  frameLoop<Args extends unknown[]>(
    delay: number,
    caller: unknown,
    method: TimerMethod<Args>,
    args?: TimerArgs<Args>,
    cover = true,
  ): TimerHandler | undefined {
    return this._create(true, true, delay, caller, method, args, cover);
  }

  /** Calls the method at the next step. `clear` and `clearAll` don't affect it. */
  callLater<Args extends unknown[]>(caller: unknown, method: TimerMethod<Args>, args?: TimerArgs<Args>): void {
    const known = this.laterByKey.get(caller)?.get(method);
    if (known?.method) {
      known.args = args ?? null;
      return;
    }
    const handler = this.file(this.laterByKey, caller, method, this.spareHandlers.pop());
    handler.args = args ?? null;
    this.laters.push(handler);
  }

  /** Whether an entry waits for its time. Those of `callLater` don't count. */
  has(caller: unknown, method: TimerMethod): boolean {
    return !!this.byKey.get(caller)?.get(method)?.method;
  }

  clear(caller: unknown, method: TimerMethod): void {
    this.remove(this.byKey, caller, method);
  }

  clearAll(caller: unknown): void {
    const everything = caller === NX_CLEAR_ALL;
    for (const handler of this._handlers) {
      if (everything || handler.caller === caller) handler.clear();
    }
    if (everything) this.byKey.clear();
    else this.byKey.delete(caller);
  }

  clearCallLater(caller: unknown, method: TimerMethod): void {
    this.remove(this.laterByKey, caller, method);
  }

  pause(): void {
    this._paused = true;
  }

  resume(): void {
    this._paused = false;
  }

  /** Advances the clock by one frame. Each entry is called at most once, except loops with `jumpFrame`. */
  step(deltaMs: number): void {
    if (this._paused) return;
    this._delta = deltaMs;
    this.currTimer += deltaMs;
    this.currFrame++;
    this.runLaters();
    this.collectDue();
    for (const handler of this.due) {
      // An earlier call of this step may have cleared or rescheduled the entry.
      if (handler.method && this.isDue(handler)) this.fire(handler);
    }
    this.due.length = 0;
    this._clearHandlers();
  }

  /**
   * Creates or reschedules an entry. With a delay of 0 or less the method is called at once, without an entry. Derived
   * clocks adjust the due time of the returned entry.
   */
  _create(
    useFrame: boolean,
    repeat: boolean,
    delay: number,
    caller: unknown,
    method: TimerMethod,
    args: readonly unknown[] | null | undefined,
    cover: boolean,
  ): TimerHandler | undefined {
    if (!method) throw new Error('Timer: no method was given to schedule');
    if (!(delay > 0)) {
      if (cover && this.byKey.get(caller)?.has(method)) this.clear(caller, method);
      const now = new TimerHandler();
      now.caller = caller;
      now.method = method;
      now.args = args ?? null;
      now.run(true);
      return undefined;
    }
    let handler = cover ? this.byKey.get(caller)?.get(method) : undefined;
    if (!handler?.method) {
      handler = this.file(this.byKey, caller, method);
      this._handlers.push(handler);
    }
    handler.args = args ?? null;
    handler.repeat = repeat;
    handler.delay = delay;
    handler.userFrame = useFrame;
    handler.isFrameUpdate = useFrame && repeat && delay === 1;
    handler.exeTime = (useFrame ? this.currFrame : this._getNowData()) + delay;
    return handler;
  }

  /** Removes entries without a method, and keeps the order of the others. */
  _clearHandlers(): void {
    const handlers = this._handlers;
    let kept = 0;
    for (const handler of handlers) {
      if (handler.method) handlers[kept++] = handler;
      else this.forget(this.byKey, handler);
    }
    handlers.length = kept;
  }

  /** The present time of this clock in milliseconds. */
  _getNowData(): number {
    return this.currTimer;
  }

  reset(): void {
    for (const handler of this._handlers) handler.clear();
    for (const handler of this.laters) handler.clear();
    this._handlers.length = 0;
    this.laters = [];
    this.byKey.clear();
    this.laterByKey.clear();
    this.currTimer = this.currFrame = this._delta = 0;
    this.scale = 1;
    this._paused = false;
  }

  private runLaters(): void {
    const pending = this.laters;
    if (pending.length === 0) return;
    this.laters = this.spareLaters;
    // Removed from the index first, so that a method that requests another call gets a new entry for the next step.
    for (const handler of pending) this.forget(this.laterByKey, handler);
    for (const handler of pending) {
      this.guardedRun(handler, true);
      handler.keyCaller = handler.keyMethod = null;
      this.spareHandlers.push(handler);
    }
    pending.length = 0;
    this.spareLaters = pending;
  }

  /** Collects due entries: those that count frames in the order of their creation, then the others by due time. */
  private collectDue(): void {
    const due = this.due;
    for (const handler of this._handlers) {
      if (handler.method && handler.userFrame && this.isDue(handler)) due.push(handler);
    }
    const firstTimed = due.length;
    for (const handler of this._handlers) {
      if (!handler.method || handler.userFrame || !this.isDue(handler)) continue;
      let at = due.length;
      while (at > firstTimed && (due[at - 1]?.exeTime ?? 0) > handler.exeTime) at--;
      if (at === due.length) due.push(handler);
      else due.splice(at, 0, handler);
    }
  }

  private isDue(handler: TimerHandler): boolean {
    return handler.exeTime <= (handler.userFrame ? this.currFrame : this.currTimer);
  }

  private fire(handler: TimerHandler): void {
    let calls = 1;
    if (handler.repeat) {
      const now = handler.userFrame ? this.currFrame : this.currTimer;
      handler.exeTime += handler.delay;
      // After a stall, missed intervals are left out, so that there is no burst of calls.
      if (handler.exeTime <= now) {
        const missed = Math.floor((now - handler.exeTime) / handler.delay + 1);
        handler.exeTime += missed * handler.delay;
        if (handler.jumpFrame) calls = Math.min(1 + missed, Math.ceil(Timer.LONGEST_FRAME_MS / handler.delay));
      }
    }
    for (; calls > 0 && handler.method; calls--) this.guardedRun(handler, !handler.repeat);
  }

  private guardedRun(handler: TimerHandler, once: boolean): void {
    try {
      handler.run(once);
    } catch (error) {
      ErrorHook.report(error, 'timer');
    }
  }

  private file(
    index: Map<unknown, HandlersByMethod>,
    caller: unknown,
    method: TimerMethod,
    handler = new TimerHandler(),
  ): TimerHandler {
    handler.caller = handler.keyCaller = caller;
    handler.method = handler.keyMethod = method;
    let methods = index.get(caller);
    if (!methods) {
      methods = this.spareMaps.pop() ?? new Map();
      index.set(caller, methods);
    }
    methods.set(method, handler);
    return handler;
  }

  /** Removes an entry from an index. Derived clocks that remove entries themselves call it with `byKey`. */
  protected forget(index: Map<unknown, HandlersByMethod>, handler: TimerHandler): void {
    const methods = index.get(handler.keyCaller);
    if (methods?.get(handler.keyMethod as TimerMethod) !== handler) return;
    methods.delete(handler.keyMethod as TimerMethod);
    if (methods.size > 0) return;
    index.delete(handler.keyCaller);
    this.spareMaps.push(methods);
  }

  private remove(index: Map<unknown, HandlersByMethod>, caller: unknown, method: TimerMethod): void {
    const handler = index.get(caller)?.get(method);
    if (!handler) return;
    this.forget(index, handler);
    handler.clear();
  }
}
