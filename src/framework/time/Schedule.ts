import { Cron, CronPattern } from 'croner';
import { App } from '../App';
import { TimerMgr } from './TimerMgr';

export type SchedulePeriod = 'month' | 'week' | 'day';

interface Parsed {
  cron: Cron;
  period: SchedulePeriod;
  /** The last result. It is kept, as most calls ask about nearly the same time, and searching takes long. */
  known: Span | undefined;
}

/** The time between two due times. 0 means that there is none. */
interface Span {
  previous: number;
  next: number;
}

const NEVER: Span = { previous: 0, next: 0 };
const OPTIONS = { mode: '6-part', sloppyRanges: true } as const;
const parsedByText = new Map<string, Parsed | null>();

/**
 * The times of a cron text of six fields: second, minute, hour, day of month, month, day of week (1 is Monday).
 * "?" is a wildcard. Times are server milliseconds, hours are read in the device's time zone. A text that is
 * empty, damaged or never due gives 0.
 */
export class Schedule {
  /** The first due time after `now`. */
  static next(text: string | undefined, now = TimerMgr.time): number {
    return spanAround(text, now).next;
  }

  /** The last due time up to and including `now`, so that it is the one that `next` had returned. */
  static previous(text: string | undefined, now = TimerMgr.time): number {
    return spanAround(text, now).previous;
  }

  /** A month when the text has one day of the month, a week when it has one weekday, otherwise a day. */
  static periodOf(text: string | undefined): SchedulePeriod | undefined {
    return parse(text)?.period;
  }
}

function spanAround(text: string | undefined, now: number): Span {
  const parsed = parse(text);
  if (!parsed) return NEVER;
  const { cron, known } = parsed;
  if (known && known.previous <= now && (now < known.next || !known.next)) return known;
  const nextSecond = new Date(Math.floor(now / 1000) * 1000 + 1000);
  parsed.known = {
    previous: cron.previousRuns(1, nextSecond)[0]?.getTime() ?? 0,
    next: cron.nextRun(new Date(now))?.getTime() ?? 0,
  };
  return parsed.known;
}

function parse(text: string | undefined): Parsed | null {
  if (!text) return null;
  if (!parsedByText.has(text)) parsedByText.set(text, read(text));
  return parsedByText.get(text) ?? null;
}

function read(text: string): Parsed | null {
  const pattern = text.replaceAll('?', '*');
  try {
    return { cron: new Cron(pattern, { ...OPTIONS, paused: true }), period: periodOf(pattern), known: undefined };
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
