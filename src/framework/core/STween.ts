import { Ease, type EaseFunction, type EaseName } from './Ease';
import { Timer } from './Timer';

/** The part of a clock that a tween uses. A battle room's clock has it, too. */
export interface TweenClock {
  /** Milliseconds of the present step. */
  readonly delta: number;
  frameLoop(frames: number, caller: unknown, method: () => void): unknown;
  clear(caller: unknown, method: () => void): void;
}

interface TweenOptions {
  /** The clock that steps this tween, if not the game's timer. */
  timer?: TweenClock;
  /** Called after each change of the properties. */
  update?: () => void;
}

/** The end values, by the names of numeric properties of the target. */
export type TweenProperties<T> = { [K in Exclude<keyof T, keyof TweenOptions>]?: number } & TweenOptions;

interface Move {
  name: string;
  start: number;
  end: number;
}

const running = new WeakMap<object, STween[]>();

/**
 * Moves numeric properties of an object to end values. A tween that is cleared, or whose target is destroyed, ends
 * without calling its completion handler.
 */
export class STween {
  /** Steps all tweens that have no clock of their own. */
  static Timer: TweenClock = Timer.gSysTimer;

  private readonly clock: TweenClock;
  private readonly update: (() => void) | undefined;
  private readonly ease: EaseFunction;
  private readonly moves: Move[] = [];
  private elapsed: number;
  private hasStarted = false;
  private isOver = false;

  /**
   * Starts a tween. Its first step is on the next frame. After a delay, in milliseconds, it starts from the target's
   * values at that time. Several tweens of one target run side by side.
   */
  static to<T extends object>(
    target: T,
    properties: TweenProperties<T>,
    durationMs: number,
    ease?: EaseFunction | EaseName | null,
    onComplete?: (() => void) | null,
    delayMs = 0,
  ): STween {
    return new STween(target as Record<string, number>, properties, durationMs, ease, onComplete, delayMs);
  }

  static clearAll(target: object): void {
    for (const tween of [...(running.get(target) ?? [])]) tween.clear();
  }

  private constructor(
    private readonly target: Record<string, number>,
    properties: TweenOptions,
    private readonly durationMs: number,
    ease: EaseFunction | EaseName | null | undefined,
    private readonly onComplete: (() => void) | null | undefined,
    delayMs: number,
  ) {
    const { timer, update, ...ends } = properties;
    for (const [name, end] of Object.entries(ends as Record<string, number>)) {
      const start = target[name];
      if (typeof start !== 'number') {
        throw new Error(`STween: ${target.constructor.name} has no number "${name}" to move`);
      }
      this.moves.push({ name, start, end });
    }
    const chosen = typeof ease === 'string' ? Ease[ease] : (ease ?? Ease.linearNone);
    if (!chosen) throw new Error(`STween: there is no ease "${ease}"`);
    this.ease = chosen;
    this.update = update;
    this.clock = timer ?? STween.Timer;
    this.elapsed = -delayMs;
    const siblings = running.get(target);
    if (siblings) siblings.push(this);
    else running.set(target, [this]);
    this.resume();
  }

  pause(): void {
    this.clock.clear(this, this.step);
  }

  resume(): void {
    if (!this.isOver) this.clock.frameLoop(1, this, this.step);
  }

  /** Stops the tween where it is, without calling the completion handler. */
  clear(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.pause();
    const siblings = running.get(this.target) as STween[];
    siblings.splice(siblings.indexOf(this), 1);
    if (siblings.length === 0) running.delete(this.target);
  }

  /** Sets the end values and calls the completion handler. */
  complete(): void {
    if (this.isOver) return;
    this.clear();
    for (const { name, end } of this.moves) this.target[name] = end;
    this.update?.();
    this.onComplete?.();
  }

  private step(): void {
    if ((this.target as { destroyed?: unknown }).destroyed === true) {
      this.clear();
      return;
    }
    this.elapsed += this.clock.delta;
    if (this.elapsed < 0) return;
    if (!this.hasStarted) {
      this.hasStarted = true;
      for (const move of this.moves) move.start = this.target[move.name] ?? move.start;
    }
    if (this.elapsed >= this.durationMs) {
      this.complete();
      return;
    }
    for (const { name, start, end } of this.moves) {
      this.target[name] = this.ease(this.elapsed, start, end - start, this.durationMs);
    }
    this.update?.();
  }
}
