import { DAY_MS } from '../core/durations';
import { TimerMgr } from './TimerMgr';

/** Midnight in local time, at the beginning of the day. */
export function dayStartOf(time = TimerMgr.time): number {
  return new Date(time).setHours(0, 0, 0, 0);
}

export function nextMidnight(time = TimerMgr.time): number {
  return new Date(time).setHours(24, 0, 0, 0);
}

/** The number of midnights since a time. Rounded, as a day with a change of the clocks has 23 or 25 hours. */
export function daysSince(time: number, until = TimerMgr.time): number {
  return Math.round((dayStartOf(until) - dayStartOf(time)) / DAY_MS);
}
