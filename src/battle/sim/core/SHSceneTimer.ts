import { hostSources } from '#framework/core/hostSources';
import { Timer } from '#framework/core/Timer';
import type { TimerArgs, TimerHandler, TimerMethod } from '#framework/core/TimerHandler';
import { OrderedTimer } from './OrderedTimer';
import { simLog } from './simLog';

/** On whose behalf an entry is made; only its identity matters. */
type ClockUnit = object | null;

/** A shorter period would keep one step busy for ever. */
const MIN_PERIOD_MS = 0.01;

/**
 * The virtual clock of a battle: everything that happens in it is an entry here. In ordered mode the
 * entries run by due time and then by number, whatever the device, the frame rate or the playback speed,
 * so one seed always gives one battle. An entry made inside a running one is timed from the exact due time
 * of that one, not from the step that happened to reach it.
 */
export class SHSceneTimer extends OrderedTimer {
  /** Step of the idle battle, in ms. */
  static readonly fast_frameRate = 16;
  /** Step of ordinary battles, in ms. Move speeds are given per such step. */
  static readonly slow_frameRate = 33;

  timePause = false;
  pauseEndTime = 0;
  pauseUnit: ClockUnit = null;
  /** A value that was not a number reached a unit's HP. */
  hasError = false;
  /** How many steps one call of the frame loop stands for. */
  fpsRate: () => number = () => 1;

  private _frameRate = SHSceneTimer.slow_frameRate;
  /** Tells a running step that its battle is over. */
  private battle = 0;

  /** See `setFrameRate`. */
  constructor(frameRate?: number) {
    super();
    this.setFrameRate(frameRate);
    this.currTimer = hostSources.now();
  }

  get frameRate(): number {
    return this._frameRate;
  }

  get nextTime(): number {
    return this.currTimer;
  }

  /** 1: the fast step in list order. Otherwise ordered, with that many ms a step; none gives the slow step. */
  setFrameRate(frameRate?: number): number {
    const rate = frameRate !== undefined && frameRate <= 0 ? 1 : frameRate;
    const isFast = rate === 1 || rate === SHSceneTimer.fast_frameRate;
    return this.setStep(isFast ? SHSceneTimer.fast_frameRate : (rate ?? SHSceneTimer.slow_frameRate), rate !== 1);
  }

  /** Steps of that many ms in list order. */
  setFrameRateNotSort(frameRate: number): number {
    return this.setStep(frameRate > 0 ? frameRate : 1, false);
  }

  /** No longer steps with the frame loop. */
  clearUpdate(): void {
    Timer.gSysTimer.clear(this, this._update);
  }

  /** `unit`: on whose behalf; it matters while the battle pauses for a unit. */
  override once<Args extends unknown[]>(
    delay: number,
    caller: unknown,
    method: TimerMethod<Args>,
    args: TimerArgs<Args> = null,
    cover = true,
    unit: ClockUnit = null,
  ): TimerHandler | undefined {
    return this.schedule(super._create(false, false, this.prepare(delay), caller, method, args, cover), delay, unit);
  }

  override loop<Args extends unknown[]>(
    delay: number,
    caller: unknown,
    method: TimerMethod<Args>,
    args: TimerArgs<Args> = null,
    cover = true,
    jumpFrame = false,
    unit: ClockUnit = null,
  ): TimerHandler | undefined {
    const period = delay > 0 ? Math.max(delay, MIN_PERIOD_MS) : delay;
    const handler = super._create(false, true, this.prepare(period), caller, method, args, cover);
    if (handler) handler.jumpFrame = jumpFrame;
    return this.schedule(handler, period, unit);
  }

  override frameOnce<Args extends unknown[]>(
    frames: number,
    caller: unknown,
    method: TimerMethod<Args>,
    args: TimerArgs<Args> = null,
    cover = true,
    unit: ClockUnit = null,
  ): TimerHandler | undefined {
    return this.once(frames * this._frameRate, caller, method, args, cover, unit);
  }

  override frameLoop<Args extends unknown[]>(
    frames: number,
    caller: unknown,
    method: TimerMethod<Args>,
    args: TimerArgs<Args> = null,
    cover = true,
    unit: ClockUnit = null,
  ): TimerHandler | undefined {
    return this.loop(frames * this._frameRate, caller, method, args, cover, false, unit);
  }

  /** As `once`, but a delay of 0 still makes an entry, which runs later in this step. */
  soon<Args extends unknown[]>(
    delay: number,
    caller: unknown,
    method: TimerMethod<Args>,
    args: TimerArgs<Args>,
    unit: ClockUnit = null,
  ): TimerHandler | undefined {
    if (delay > 0) return this.once(delay, caller, method, args, false, unit);
    return this.schedule(super._create(false, false, this.prepare(1), caller, method, args, false), 0, unit);
  }

  setScale(scale: number): void {
    this.scale = scale > 0 ? scale : 1;
  }

  /** Back to time 0 without entries; step, mode and speed stay. */
  override reset(): void {
    const { scale } = this;
    super.reset();
    this.scale = scale;
    this.timePause = this.hasError = false;
    this.pauseUnit = null;
    this.battle++;
  }

  /**
   * Holds the battle time for everybody but the unit, whose entries made from now on still run.
   * A companion's entrance uses it.
   */
  sceneTimePause(ms: number, unit: ClockUnit): void {
    this.pauseUnit = unit;
    this.pauseEndTime = this.currTimer + ms;
    for (const handler of this._handlers) {
      if (handler.method) handler.exeTime = handler._stopwatch - this.sceneTime + this.pauseEndTime;
    }
    this.needSort = true;
    this.timePause = true;
    this.once(ms, this, this.endTimePause, null, false, unit);
  }

  /** Runs the clock without waiting until `isEnd`, or until the budget is spent and `onBudget` has ended the battle. */
  skip(budgetMs: number, isEnd: () => boolean, onBudget?: () => void): void {
    this._clearHandlers();
    const start = hostSources.now();
    for (;;) {
      this.pass(this._frameRate);
      if (isEnd()) break;
      if (onBudget && hostSources.now() - start >= budgetMs) {
        onBudget();
        // Also a battle that has no end: nothing would stop it later.
        break;
      }
    }
    this._clearHandlers();
    this.currTimer = 0;
  }

  /** Rescales what the unit's entries still have to wait. */
  fixUnitHandler(scale: number, unitId: string): void {
    this.hasChanged = true;
    for (const handler of this._handlers) {
      if (handler.method && handler.unitId === unitId && this.rescale(handler, scale)) this.needSort = true;
    }
  }

  fixHandlerScale(handler: TimerHandler, scale: number): void {
    if (this.rescale(handler, scale) && this.isOrdered) this.place(handler);
  }

  /** One call of the frame loop: as many steps as speed and frame rate ask for. */
  _update(): void {
    const steps = this.scale * this.fpsRate();
    this._delta = 0;
    if (!(steps > 0)) return;
    const { battle } = this;
    if (steps <= 1) {
      if (!this._paused) this.pass(this._frameRate * this.scale);
      return;
    }
    let left = steps;
    // An entry may end the battle, and whoever hears of it may start the next one on this clock.
    for (; left >= 1 && this.isRunning(battle); left--) this.pass(this._frameRate);
    if (left > 0 && this.isRunning(battle)) this.pass(this._frameRate * left);
  }

  /** True when the entry is due at another time now. */
  private rescale(handler: TimerHandler, scale: number): boolean {
    if (!(scale > 0)) throw new Error('scale 必须大于 0');
    const ratio = handler.scale / scale;
    const now = this.sceneCount || this.currTimer;
    const dueTime = now + (handler.exeTime - now) * ratio;
    const isMoved = dueTime !== handler.exeTime;
    handler.exeTime = dueTime;
    handler._stopwatch = this.sceneTime + (handler._stopwatch - this.sceneTime) * ratio;
    handler.scale = scale;
    return isMoved;
  }

  private isRunning(battle: number): boolean {
    return !this._paused && this.battle === battle;
  }

  private setStep(length: number, isOrdered: boolean): number {
    this.clearUpdate();
    this._frameRate = length;
    this.isOrdered = isOrdered;
    this.needSort = true;
    // There may be fewer frames than steps. Who takes the fast ones says with `fpsRate` how many a frame holds.
    const makesUp = length !== SHSceneTimer.fast_frameRate;
    Timer.gSysTimer.loop(length, this, this._update, null, true, makesUp);
    return length;
  }

  /** The delay to make an entry with, once the list is in order. */
  private prepare(delay: number): number {
    this.hasChanged = true;
    if (this.isOrdered) this.settle();
    else this.sortHandlers();
    this.hasChanged = true;
    if (!Number.isNaN(delay) && delay !== undefined) return delay;
    simLog.warn('SHSceneTimer: a delay is not a number');
    return 0;
  }

  private schedule(handler: TimerHandler | undefined, delay: number, unit: ClockUnit): TimerHandler | undefined {
    if (!handler) return undefined;
    handler.scale = 1;
    handler.unitId = null;
    handler.exeTime = (this.sceneCount || this.currTimer) + delay;
    handler._stopwatch = this.sceneTime + delay;
    handler._gid = this.increaseGid();
    if (this.timePause) {
      if (unit !== null && unit === this.pauseUnit) handler._stopwatch = this.sceneTime;
      else handler.exeTime = this.pauseEndTime + delay;
    }
    if (this.isOrdered) this.place(handler);
    return handler;
  }

  private endTimePause(): void {
    this.timePause = false;
  }
}
