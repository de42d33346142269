import { App } from '#framework/App';
import { ErrorHook } from '#framework/core/ErrorHook';
import type { EventHandler } from '#framework/core/EventDispatcher';
import { hostSources } from '#framework/core/hostSources';
import { AppInfo } from '#framework/device/AppInfo';
import { RoomTimerHandler, type TimerCaller } from './RoomTimerHandler';

type Args = readonly unknown[] | null;

/** A step that takes longer leaves the remaining entries for the next frame. */
const STEP_BUDGET_MS = 33;
const NO_ARGS: readonly unknown[] = [];
const spareHandlers: RoomTimerHandler[] = [];

/**
 * The clock of a room. It runs at the room's speed and is paused with it. A delay of 0 runs the method at once. With
 * `cover`, a waiting entry with the same caller and method is restarted. Without it, another one is added.
 */
export class BattleRoomTimer {
  scale = 1;
  /** Room time in ms. Its start is arbitrary, so only compare differences. */
  currTimer = 0;

  private readonly handlers: RoomTimerHandler[] = [];
  /** The newest entry of each caller and method. */
  private readonly newest = new WeakMap<TimerCaller, Map<EventHandler, RoomTimerHandler>>();
  private currentIndex = 0;
  private isRunning = false;
  private isAppHidden = false;

  constructor() {
    App.appInfo?.on(AppInfo.ONSHOW, this, this.setAppHidden, [false]);
    App.appInfo?.on(AppInfo.ONHIDE, this, this.setAppHidden, [true]);
  }

  /** The room time of this frame in ms. */
  get delta(): number {
    return this.isShown ? App.timer.delta * this.scale : 0;
  }

  get deltaSecond(): number {
    return this.delta / 1000;
  }

  /** The number of waiting entries. */
  get size(): number {
    return this.handlers.filter((handler) => handler.method).length;
  }

  once(delayMs: number, caller: TimerCaller, method: EventHandler, args?: Args, cover = false) {
    return this.create(false, false, delayMs, caller, method, args, cover);
  }

  loop(delayMs: number, caller: TimerCaller, method: EventHandler, args?: Args, cover = true) {
    return this.create(false, true, delayMs, caller, method, args, cover);
  }

  frameOnce(frames: number, caller: TimerCaller, method: EventHandler, args?: Args, cover = true) {
    return this.create(true, false, frames, caller, method, args, cover);
  }

  frameLoop(frames: number, caller: TimerCaller, method: EventHandler, args?: Args, cover = true) {
    return this.create(true, true, frames, caller, method, args, cover);
  }

  callLater(caller: TimerCaller, method: EventHandler, args?: Args): void {
    this.frameOnce(1, caller, method, args);
  }

  /** Undefined for 0 or less. The promise never settles if the caller's entries are cleared. */
  WaitForMS(ms: number, caller: TimerCaller = this): Promise<void> | undefined {
    return ms > 0 ? new Promise((resolve) => this.once(ms, caller, resolve)) : undefined;
  }

  has(caller: TimerCaller, method: EventHandler): boolean {
    return this.find(caller, method) !== undefined;
  }

  /** Runs a waiting entry now and removes it. */
  runTimer(caller: TimerCaller, method: EventHandler): void {
    const handler = this.find(caller, method);
    if (handler) this.run(handler, true);
  }

  clear(caller: TimerCaller, method: EventHandler): void {
    const handler = this.find(caller, method);
    if (handler) this.clearTimerByHandler(handler);
  }

  /** Clears all entries if no caller is given. */
  clearAll(caller?: TimerCaller): void {
    for (const handler of this.handlers) if (!caller || handler.caller === caller) this.clearTimerByHandler(handler);
  }

  clearTimerByHandler(handler: RoomTimerHandler): void {
    const { caller, method } = handler;
    if (!caller || !method) return;
    if (this.find(caller, method) === handler) this.newest.get(caller)?.delete(method);
    handler.clear();
  }

  setSpeed(scale: number): void {
    this.scale = scale;
  }

  pause(): void {
    this.isRunning = false;
    App.timer.clear(this, this.step);
  }

  resume(): void {
    if (this.isRunning) return;
    this.isRunning = true;
    App.timer.frameLoop(1, this, this.step);
  }

  reset(): void {
    this.currTimer = hostSources.now();
    this.resume();
  }

  stop(): void {
    this.pause();
    this.clearAll();
  }

  destroy(): void {
    this.stop();
    App.appInfo?.offAllCaller(this);
  }

  private get isShown(): boolean {
    return this.isRunning && !this.isAppHidden;
  }

  private setAppHidden(isHidden: boolean): void {
    this.isAppHidden = isHidden;
  }

  private find(caller: TimerCaller, method: EventHandler): RoomTimerHandler | undefined {
    return this.newest.get(caller)?.get(method);
  }

  private create(
    userFrame: boolean,
    repeat: boolean,
    delay: number,
    caller: TimerCaller,
    method: EventHandler,
    args: Args | undefined,
    cover: boolean,
  ): RoomTimerHandler | undefined {
    if (!(delay > 0)) {
      Reflect.apply(method, caller, args ?? NO_ARGS);
      return undefined;
    }
    const handler = (cover && this.find(caller, method)) || this.append(caller, method);
    handler.userFrame = userFrame;
    handler.repeat = repeat;
    handler.delay = delay;
    handler.currentDelay = handler.current + delay;
    handler.args = args ?? null;
    handler.stop = false;
    return handler;
  }

  private append(caller: TimerCaller, method: EventHandler): RoomTimerHandler {
    const handler = spareHandlers.pop() ?? new RoomTimerHandler();
    handler.caller = caller;
    handler.method = method;
    this.handlers.push(handler);
    const own = this.newest.get(caller);
    if (own) own.set(method, handler);
    else this.newest.set(caller, new Map([[method, handler]]));
    return handler;
  }

  private step(): void {
    if (!this.isShown) return;
    const { delta, handlers } = this;
    const count = handlers.length;
    const deadline = hostSources.now() + STEP_BUDGET_MS;
    this.currTimer += delta;
    while (this.currentIndex < count) {
      const handler = handlers[this.currentIndex++];
      if (handler && this.advance(handler, delta) && this.currentIndex < count && hostSources.now() > deadline) return;
    }
    this.currentIndex = 0;
    this.compact();
  }

  /** True if the entry has run. */
  private advance(handler: RoomTimerHandler, delta: number): boolean {
    if (!handler.method || handler.stop) return false;
    if (!handler.isFrameUpdate) {
      handler.current += handler.userFrame ? this.scale : delta;
      if (handler.current < handler.currentDelay) return false;
      handler.currentDelay += handler.delay;
    }
    this.run(handler, !handler.repeat);
    return true;
  }

  private run(handler: RoomTimerHandler, isLast: boolean): void {
    const { caller, method, args } = handler;
    if (isLast || caller?.destroyed) this.clearTimerByHandler(handler);
    if (!method || caller?.destroyed) return;
    try {
      Reflect.apply(method, caller, args ?? NO_ARGS);
    } catch (error) {
      ErrorHook.report(error, 'room clock');
    }
  }

  private compact(): void {
    const { handlers } = this;
    let kept = 0;
    for (const handler of handlers) {
      if (handler.method) handlers[kept++] = handler;
      else spareHandlers.push(handler);
    }
    handlers.length = kept;
  }
}
