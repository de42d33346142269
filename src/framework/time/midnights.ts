import { DAY_MS } from '../core/durations';
import { TimerMgr } from './TimerMgr';

/** The local midnight that began the day of a time. */
export function dayStartOf(time = TimerMgr.time): number {
  return new Date(time).setHours(0, 0, 0, 0);
}

export function nextMidnight(time = TimerMgr.time): number {
  return new Date(time).setHours(24, 0, 0, 0);
}

/** Midnights since a time. Rounded, because a day on which the clocks are changed has 23 or 25 hours. */
export function daysSince(time: number, until = TimerMgr.time): number {
  return Math.round((dayStartOf(until) - dayStartOf(time)) / DAY_MS);
}
