import { ErrorHook } from '../core/ErrorHook';
import { hostSources } from '../core/hostSources';
import { Timer } from '../core/Timer';
import { Logger } from '../Logger';

type Handler = () => void;

interface Countdown {
  /** Server milliseconds. */
  endTime: number;
  overHandler: Handler | null;
  everySecondHandler: Handler | null;
}

/** Valid server times are in this century. Any other value is no time, or has another unit. */
const EARLIEST = Date.UTC(2000);
const LATEST = Date.UTC(2100);
/** A smaller difference comes from the time that an answer takes, and is no correction. */
const SET_BACK_MS = 1000;

enum Plan {
  IDLE,
  EVERY_SECOND,
  NEXT_END,
}

/**
 * The server's clock and all countdowns that use it. Countdowns with ticks share one loop per second. Without any, a
 * timer waits for the earliest end.
 */
export class TimerMgr {
  private static serverTime: number | undefined;
  private static receivedAt = 0;
  /** Handlers that check again what was derived from the time. */
  private static readonly lookers = new Set<Handler>();
  /** The next id. Ids are never used twice. */
  private static SIGN = 1;
  private static readonly countdowns = new Map<number, Countdown>();
  private static plan = Plan.IDLE;
  private static awaitedEnd = 0;

  /** Server milliseconds. Until the server has sent its time, the device's clock is used. */
  static get time(): number {
    if (TimerMgr.serverTime === undefined) return hostSources.now();
    return TimerMgr.serverTime + hostSources.steady() - TimerMgr.receivedAt;
  }

  static isPlausible(serverTime: unknown): serverTime is number {
    return typeof serverTime === 'number' && serverTime >= EARLIEST && serverTime < LATEST;
  }

  /** Sets the clock. An implausible time changes nothing. */
  static initTime(serverTime: number): void {
    if (!TimerMgr.isPlausible(serverTime)) {
      Logger.warn(`The server's time can't be ${serverTime}`);
      return;
    }
    TimerMgr.serverTime = serverTime;
    TimerMgr.receivedAt = hostSources.steady();
  }

  /** Like `initTime`, but also adjusts the countdowns. */
  static upTime(serverTime: number): void {
    const before = TimerMgr.time;
    TimerMgr.initTime(serverTime);
    TimerMgr.start();
    if (before - TimerMgr.time < SET_BACK_MS) return;
    for (const look of TimerMgr.lookers) look();
  }

  /** `look` is called whenever the clock is set back, as something that seemed over may go on without its countdown. */
  static whenSetBack(look: Handler): void {
    TimerMgr.lookers.add(look);
  }

  /** The handlers get no arguments. The first tick comes within a second. Returns the id of the countdown. */
  static setCountdown(
    durationMs: number,
    overHandler: Handler | null,
    everySecondHandler: Handler | null = null,
  ): number {
    return TimerMgr.setDeadline(TimerMgr.time + durationMs, overHandler, everySecondHandler);
  }

  /** Like `setCountdown`, with an end in server milliseconds. If that has passed, it is reached on the next frame. */
  static setDeadline(endTime: number, overHandler: Handler | null, everySecondHandler: Handler | null = null): number {
    const id = ++TimerMgr.SIGN;
    TimerMgr.countdowns.set(id, { endTime, overHandler, everySecondHandler });
    const { plan } = TimerMgr;
    if (plan === Plan.IDLE || (plan === Plan.NEXT_END && (everySecondHandler || endTime < TimerMgr.awaitedEnd))) {
      Timer.gSysTimer.frameOnce(1, TimerMgr, TimerMgr.onEnd);
    }
    return id;
  }

  static removeTimeById(id: number): void {
    if (TimerMgr.countdowns.delete(id)) TimerMgr.start();
  }

  static reset(): void {
    Timer.gSysTimer.clearAll(TimerMgr);
    TimerMgr.countdowns.clear();
    TimerMgr.lookers.clear();
    TimerMgr.serverTime = undefined;
    TimerMgr.plan = Plan.IDLE;
    TimerMgr.SIGN = 1;
  }

  /** Sets the timers again. Call it after a time without frames, in which the game's timer has not moved. */
  static start(): void {
    const timer = Timer.gSysTimer;
    let earliest = Number.POSITIVE_INFINITY;
    let ticks = false;
    for (const countdown of TimerMgr.countdowns.values()) {
      if (countdown.everySecondHandler) ticks = true;
      if (countdown.endTime < earliest) earliest = countdown.endTime;
    }
    if (ticks) {
      // A running loop isn't restarted, so that its rhythm stays.
      if (TimerMgr.plan !== Plan.EVERY_SECOND) timer.loop(1000, TimerMgr, TimerMgr.onSecond);
      timer.clear(TimerMgr, TimerMgr.onEnd);
      TimerMgr.plan = Plan.EVERY_SECOND;
      return;
    }
    timer.clearAll(TimerMgr);
    TimerMgr.plan = TimerMgr.countdowns.size > 0 ? Plan.NEXT_END : Plan.IDLE;
    if (TimerMgr.plan === Plan.IDLE) return;
    TimerMgr.awaitedEnd = earliest;
    const remaining = earliest - TimerMgr.time;
    if (remaining > 0) timer.once(remaining, TimerMgr, TimerMgr.onEnd);
    else timer.frameOnce(1, TimerMgr, TimerMgr.onEnd);
  }

  private static onSecond(): void {
    TimerMgr.check(true);
  }

  private static onEnd(): void {
    TimerMgr.check(false);
  }

  /** Ends countdowns whose time has come, and ticks the others each second. First those with ticks, then the newest. */
  private static check(isBeat: boolean): void {
    const { time, countdowns } = TimerMgr;
    const isTicking = (id: number) => Number(!!countdowns.get(id)?.everySecondHandler);
    for (const id of [...countdowns.keys()].sort((a, b) => isTicking(b) - isTicking(a) || b - a)) {
      const countdown = countdowns.get(id);
      // An earlier handler may have removed it.
      if (!countdown) continue;
      const isOver = time >= countdown.endTime;
      if (isOver) countdowns.delete(id);
      try {
        if (isOver) countdown.overHandler?.();
        else if (isBeat) countdown.everySecondHandler?.();
      } catch (error) {
        ErrorHook.report(error, 'countdown');
      }
    }
    TimerMgr.start();
  }
}
