import { DateUtil } from '#framework/time/DateUtil';

const SECOND_MS = 1000;

/** "3/4 10:00:00~3/10 23:59:59", with the years when they differ. An end at midnight is the evening before. */
export function seasonSpan(from: number, to: number): string {
  const start = new Date(from);
  const isMidnight = new Date(to).setHours(0, 0, 0, 0) === to;
  const end = new Date(isMidnight ? to - SECOND_MS : to);
  const hasYears = start.getFullYear() !== end.getFullYear();
  return [start, end].map((date) => wordingOf(date, hasYears)).join('~');
}

function wordingOf(date: Date, hasYear: boolean): string {
  const day = [...(hasYear ? [date.getFullYear()] : []), date.getMonth() + 1, date.getDate()].join('/');
  return `${day} ${DateUtil.getFormatTime3(date.getTime())}`;
}
