import { DAY_MS, HOUR_MS, MINUTE_MS } from '../core/durations';
import { daysSince } from './midnights';
import { TimerMgr } from './TimerMgr';

const two = (value: number): string => `${value}`.padStart(2, '0');
const clock = (...parts: number[]): string => parts.map(two).join(':');

/** Pairs of an upper limit in minutes and the text for times below it. */
type Steps = readonly (readonly [number, string])[];

const LAST_ONLINE: Steps = [
  [60, '刚刚'],
  [120, '大于1小时'],
  [240, '大于2小时'],
  [720, '大于4小时'],
  [1440, '大于12小时'],
  [2880, '大于1天'],
  [4320, '大于2天'],
  [5760, '大于3天'],
  [7200, '大于4天'],
  [8640, '大于5天'],
  [10080, '大于6天'],
  [20160, '大于一周'],
  [40320, '大于半个月'],
];
const LAST_ONLINE_SHORT: Steps = [
  [30, '10分钟'],
  [60, '30分钟'],
  [120, '1小时'],
  [240, '2小时'],
  [720, '4小时'],
  [1440, '12小时'],
  [2880, '1天'],
  [4320, '2天'],
  [5760, '3天'],
  [7200, '4天'],
  [8640, '5天'],
  [10080, '6天'],
];

const stepOf = (steps: Steps, minutes: number): string | undefined => steps.find(([bound]) => minutes < bound)?.[1];

/** Formats times for players. Times and durations are in milliseconds, dates in the device's time zone. */
export class DateUtil {
  static readonly ONE_DAY = DAY_MS;
  static readonly ONE_HOUSE = HOUR_MS;
  static readonly ONE_MINUE = MINUTE_MS;

  static readonly yearText = '年';
  static readonly monthText = '月';
  static readonly dayText = '天';
  static readonly hourText = '小时';
  static readonly minuteText = '分钟';
  static readonly secondText = '秒';

  /** "刚刚", then "5分钟前", then the time, then the date. With `isFull` always date and time. */
  static timestamp2Chinese(stamp: number, isFull = false): string {
    const date = new Date(stamp);
    const monthAndDay = `${date.getMonth() + 1}-${date.getDate()}`;
    if (isFull) return `${date.getFullYear()}-${monthAndDay} ${DateUtil.getFormatTime3(stamp)}`;
    const age = TimerMgr.time - stamp;
    if (age < DateUtil.ONE_HOUSE) return DateUtil.minutesAgo(age);
    const time = clock(date.getHours(), date.getMinutes());
    if (age < DateUtil.ONE_DAY) return time;
    const isThisYear = age < 365 * DateUtil.ONE_DAY;
    return isThisYear ? `${monthAndDay} ${time}` : `${date.getFullYear()}-${monthAndDay} ${time}`;
  }

  /** The age in its largest unit. With `isFull` the smallest unit is an hour. */
  static timestamp2Chinese2(stamp: number, isFull = false): string {
    const age = TimerMgr.time - stamp;
    if (!isFull && age < DateUtil.ONE_HOUSE) return DateUtil.minutesAgo(age);
    if (age < DateUtil.ONE_DAY) return `${Math.floor(age / DateUtil.ONE_HOUSE)}小时前`;
    return `${Math.floor(age / DateUtil.ONE_DAY)}天前`;
  }

  /** The time for today, then "昨天", then the number of days. */
  static timestamp2Chinese3(stamp: number): string {
    const date = new Date(stamp);
    const days = daysSince(stamp);
    if (days <= 0) return clock(date.getHours(), date.getMinutes());
    return days === 1 ? '昨天' : `${days}天前`;
  }

  static chineseCountDown(duration: number): string {
    const { days, hours, minutes, seconds } = partsOf(duration);
    return days > 0 ? `${days}天${hours}小时` : clock(hours, minutes, seconds);
  }

  /** Without the hours if they are 0. */
  static chineseCountDown2(duration: number, hasMinutes = true): string {
    const { days, hours, minutes, seconds } = partsOf(duration);
    if (days > 0) return `${days}天${hours}小时${hasMinutes ? `${minutes}分钟` : ''}`;
    return hours > 0 ? clock(hours, minutes, seconds) : clock(minutes, seconds);
  }

  static chineseCountDown3(duration: number): string {
    const { days, hours, minutes } = partsOf(duration);
    return days > 0 ? `${days}天${hours}小时` : `${two(hours)}时${two(minutes)}分`;
  }

  static getChineseDay(duration: number): string {
    const { days, hours, minutes, seconds } = partsOf(duration);
    return days > 0 ? `${days}天` : clock(hours, minutes, seconds);
  }

  /** "2026年01月09日". */
  static getFormatTime(stamp: number): string {
    const date = new Date(stamp);
    return `${date.getFullYear()}年${two(date.getMonth() + 1)}月${two(date.getDate())}日`;
  }

  /** "2026-01-09". */
  static getFormatTime2(stamp: number, separator = '-'): string {
    const date = new Date(stamp);
    return [date.getFullYear(), two(date.getMonth() + 1), two(date.getDate())].join(separator);
  }

  /** "07:04:09". */
  static getFormatTime3(stamp: number): string {
    const date = new Date(stamp);
    return clock(date.getHours(), date.getMinutes(), date.getSeconds());
  }

  /** A duration in hours and minutes, without a part that is 0. */
  static getFormatTime4(duration: number): string {
    const hours = Math.floor(duration / DateUtil.ONE_HOUSE);
    const minutes = Math.floor((duration % DateUtil.ONE_HOUSE) / DateUtil.ONE_MINUE);
    if (hours === 0) return `${minutes}分钟`;
    return minutes === 0 ? `${hours}小时` : `${hours}小时${minutes}分钟`;
  }

  static getLastOnLineTime(lastOnline: number | null | undefined, now: number): string {
    if (!lastOnline) return '大于1个月';
    return stepOf(LAST_ONLINE, (now - lastOnline) / DateUtil.ONE_MINUE) ?? '大于一个月';
  }

  static getLastOnLineTime1(lastOnline: number | null | undefined, now: number, prefix = '', suffix = ''): string {
    if (!lastOnline) return `${prefix}1个月${suffix}`;
    const minutes = (now - lastOnline) / DateUtil.ONE_MINUE;
    return minutes < 10 ? '刚刚' : `${prefix}${stepOf(LAST_ONLINE_SHORT, minutes) ?? '1周'}${suffix}`;
  }

  static padStart(value: number): string {
    return two(value);
  }

  private static minutesAgo(age: number): string {
    return age < DateUtil.ONE_MINUE ? '刚刚' : `${Math.floor(age / DateUtil.ONE_MINUE)}分钟前`;
  }
}

/** Splits a duration. One below 0 counts as 0. */
function partsOf(duration: number): { days: number; hours: number; minutes: number; seconds: number } {
  const total = Math.max(0, Math.floor(duration / 1000));
  return {
    days: Math.floor(total / 86_400),
    hours: Math.floor(total / 3600) % 24,
    minutes: Math.floor(total / 60) % 60,
    seconds: total % 60,
  };
}
