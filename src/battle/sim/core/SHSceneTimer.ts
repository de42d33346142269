import { hostSources } from '#framework/core/hostSources';
import { Timer } from '#framework/core/Timer';
import type { TimerArgs, TimerHandler, TimerMethod } from '#framework/core/TimerHandler';
import { OrderedTimer } from './OrderedTimer';
import { simLog } from './simLog';

/** The unit for which an entry is made. Only compared by identity. */
type ClockUnit = object | null;

/** With a shorter period, one step would run for ever. */
const MIN_PERIOD_MS = 0.01;

/**
 * The virtual clock of a battle, on which everything that happens is an entry. In ordered mode entries run by due time
 * and then by number, whatever the device, frame rate or playback speed, so one seed always gives the same battle. An
 * entry that is created by a running one is timed from the exact due time of that one, not from the present step.
 */
export class SHSceneTimer extends OrderedTimer {
  /** Step of the idle battle, in ms. */
  static readonly fast_frameRate = 16;
  /** Step of ordinary battles, in ms. Move speeds are given per such step. */
  static readonly slow_frameRate = 33;

  timePause = false;
  pauseEndTime = 0;
  pauseUnit: ClockUnit = null;
  /** True if a unit's HP was to be set to NaN. */
  hasError = false;
  /** Returns how many steps one call of the frame loop makes. */
  fpsRate: () => number = () => 1;

  private _frameRate = SHSceneTimer.slow_frameRate;
  /** Number of the battle, by which a running step sees that its own battle is over. */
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

  /** 1 sets fast steps in list order. Any other number sets ordered steps of this many ms, and none the slow step. */
  setFrameRate(frameRate?: number): number {
    const rate = frameRate !== undefined && frameRate <= 0 ? 1 : frameRate;
    const isFast = rate === 1 || rate === SHSceneTimer.fast_frameRate;
    return this.setStep(isFast ? SHSceneTimer.fast_frameRate : (rate ?? SHSceneTimer.slow_frameRate), rate !== 1);
  }

  /** Sets steps of this many ms in list order. */
  setFrameRateNotSort(frameRate: number): number {
    return this.setStep(frameRate > 0 ? frameRate : 1, false);
  }

  /** The frame loop no longer advances this clock. */
  clearUpdate(): void {
    Timer.gSysTimer.clear(this, this._update);
  }

  /** `unit`: the unit for which the entry is made. It matters while the battle waits for one unit. */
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

  /** Like `once`, but a delay of 0 also creates an entry, which runs later in this step. */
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

  /** Returns to time 0 and removes all entries. Step, mode and speed stay. */
  override reset(): void {
    const { scale } = this;
    super.reset();
    this.scale = scale;
    this.timePause = this.hasError = false;
    this.pauseUnit = null;
    this.battle++;
  }

  /** Stops the battle time for all but this unit, whose new entries still run. Used for the entrance of a companion. */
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

  /** Runs the clock without waiting until `isEnd`, or until the time is used up and `onBudget` has ended the battle. */
  skip(budgetMs: number, isEnd: () => boolean, onBudget?: () => void): void {
    this._clearHandlers();
    const start = hostSources.now();
    for (;;) {
      this.pass(this._frameRate);
      if (isEnd()) break;
      if (onBudget && hostSources.now() - start >= budgetMs) {
        onBudget();
        // Also leaves a battle that has no end, as nothing would stop it later.
        break;
      }
    }
    this._clearHandlers();
    this.currTimer = 0;
  }

  /** Scales the remaining waiting time of the unit's entries. */
  fixUnitHandler(scale: number, unitId: string): void {
    this.hasChanged = true;
    for (const handler of this._handlers) {
      if (handler.method && handler.unitId === unitId && this.rescale(handler, scale)) this.needSort = true;
    }
  }

  fixHandlerScale(handler: TimerHandler, scale: number): void {
    if (this.rescale(handler, scale) && this.isOrdered) this.place(handler);
  }

  /** Called by the frame loop. Makes as many steps as the speed and the frame rate require. */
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
    // An entry can end the battle, and a listener may then start the next one on this clock.
    for (; left >= 1 && this.isRunning(battle); left--) this.pass(this._frameRate);
    if (left > 0 && this.isRunning(battle)) this.pass(this._frameRate * left);
  }

  /** True if the entry's due time has changed. */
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
    // There may be fewer frames than steps. For fast steps, `fpsRate` returns how many belong to a frame.
    const makesUp = length !== SHSceneTimer.fast_frameRate;
    Timer.gSysTimer.loop(length, this, this._update, null, true, makesUp);
    return length;
  }

  /** Sorts the list, and returns the delay for a new entry. */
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
