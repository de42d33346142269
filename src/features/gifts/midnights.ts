import { TimerMgr } from '#framework/TimerMgr';

/** The local midnight that began the day of a time. */
export function dayStartOf(time = TimerMgr.time): number {
  return new Date(time).setHours(0, 0, 0, 0);
}

export function nextMidnight(): number {
  return new Date(TimerMgr.time).setHours(24, 0, 0, 0);
}
