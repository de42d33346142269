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

/** The server's time lies in this century: anything else is no time, or one in another unit. */
const EARLIEST = Date.UTC(2000);
const LATEST = Date.UTC(2100);
/** Less is the way of an answer. */
const SET_BACK_MS = 1000;

enum Plan {
  IDLE,
  EVERY_SECOND,
  NEXT_END,
}

/**
 * The server's clock and all countdowns by it. Countdowns that tick share one loop of a second; without
 * any the service sleeps until the earliest end.
 */
export class TimerMgr {
  private static serverTime: number | undefined;
  private static receivedAt = 0;
  /** Handlers that look again at what was derived from the time. */
  private static readonly lookers = new Set<Handler>();
  /** Ids are never used again. */
  private static SIGN = 1;
  private static readonly countdowns = new Map<number, Countdown>();
  private static plan = Plan.IDLE;
  private static awaitedEnd = 0;

  /** Server milliseconds; the device's until the server has told its time. */
  static get time(): number {
    if (TimerMgr.serverTime === undefined) return hostSources.now();
    return TimerMgr.serverTime + hostSources.steady() - TimerMgr.receivedAt;
  }

  static isPlausible(serverTime: unknown): serverTime is number {
    return typeof serverTime === 'number' && serverTime >= EARLIEST && serverTime < LATEST;
  }

  /** A time that is not plausible leaves the clock as it goes. */
  static initTime(serverTime: number): void {
    if (!TimerMgr.isPlausible(serverTime)) {
      Logger.warn(`The server's time can't be ${serverTime}`);
      return;
    }
    TimerMgr.serverTime = serverTime;
    TimerMgr.receivedAt = hostSources.steady();
  }

  /** As `initTime`, and plans the countdowns by the new time. */
  static upTime(serverTime: number): void {
    const before = TimerMgr.time;
    TimerMgr.initTime(serverTime);
    TimerMgr.start();
    if (before - TimerMgr.time < SET_BACK_MS) return;
    for (const look of TimerMgr.lookers) look();
  }

  /** `look` runs whenever the clock has been set back: what was over may go on, and its countdown has ended. */
  static whenSetBack(look: Handler): void {
    TimerMgr.lookers.add(look);
  }

  /** Both handlers get no arguments. The first tick comes after up to a second. Gives the id of the countdown. */
  static setCountdown(
    durationMs: number,
    overHandler: Handler | null,
    everySecondHandler: Handler | null = null,
  ): number {
    return TimerMgr.setDeadline(TimerMgr.time + durationMs, overHandler, everySecondHandler);
  }

  /** As `setCountdown`, to an end in server milliseconds. An end that has passed is reached on the next frame. */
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

  /** Plans anew: after a time in which no frame ran, the game's timer would reach the next end too late. */
  static start(): void {
    const timer = Timer.gSysTimer;
    let earliest = Number.POSITIVE_INFINITY;
    let ticks = false;
    for (const countdown of TimerMgr.countdowns.values()) {
      if (countdown.everySecondHandler) ticks = true;
      if (countdown.endTime < earliest) earliest = countdown.endTime;
    }
    if (ticks) {
      // A running loop keeps its beat.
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

  /** Ends what is over and, on the beat of a second, ticks the others: first those that tick, the newest first. */
  private static check(isBeat: boolean): void {
    const { time, countdowns } = TimerMgr;
    const isTicking = (id: number) => Number(!!countdowns.get(id)?.everySecondHandler);
    for (const id of [...countdowns.keys()].sort((a, b) => isTicking(b) - isTicking(a) || b - a)) {
      const countdown = countdowns.get(id);
      // A handler of this pass may have removed it.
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
