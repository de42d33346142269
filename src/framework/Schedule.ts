import { Cron, CronPattern } from 'croner';
import { App } from './App';
import { TimerMgr } from './TimerMgr';

export type SchedulePeriod = 'month' | 'week' | 'day';

interface Parsed {
  cron: Cron;
  period: SchedulePeriod;
}

const OPTIONS = { mode: '6-part', sloppyRanges: true } as const;
const parsedByText = new Map<string, Parsed | null>();

/**
 * The times of a cron text of six fields: second, minute, hour, day of month, month, day of week (1 is Monday).
 * "?" is a wildcard. Times are server milliseconds, hours are read in the device's time zone. A text that is
 * empty, damaged or never due gives 0.
 */
export class Schedule {
  /** The first time after `now`. */
  static next(text: string | undefined, now = TimerMgr.time): number {
    return parse(text)?.cron.nextRun(new Date(now))?.getTime() ?? 0;
  }

  /** The last time up to `now` itself: whoever waited for `next` finds it here. */
  static previous(text: string | undefined, now = TimerMgr.time): number {
    const nextSecond = new Date(Math.floor(now / 1000) * 1000 + 1000);
    return parse(text)?.cron.previousRuns(1, nextSecond)[0]?.getTime() ?? 0;
  }

  /** A month when the text names one day of the month, a week when it names one weekday, else a day. */
  static periodOf(text: string | undefined): SchedulePeriod | undefined {
    return parse(text)?.period;
  }
}

function parse(text: string | undefined): Parsed | null {
  if (!text) return null;
  if (!parsedByText.has(text)) parsedByText.set(text, read(text));
  return parsedByText.get(text) ?? null;
}

function read(text: string): Parsed | null {
  const pattern = text.replaceAll('?', '*');
  try {
    return { cron: new Cron(pattern, { ...OPTIONS, paused: true }), period: periodOf(pattern) };
  } catch (error) {
    App.log.warn(`Schedule: "${text}" can't be read: ${error}`);
    return null;
  }
}

function periodOf(pattern: string): SchedulePeriod {
  const { day, dayOfWeek, lastDayOfMonth } = new CronPattern(pattern, undefined, OPTIONS);
  if (day.filter(Boolean).length + Number(lastDayOfMonth) === 1) return 'month';
  return dayOfWeek.filter(Boolean).length === 1 ? 'week' : 'day';
}
