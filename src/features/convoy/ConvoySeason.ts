import { MINUTE_MS } from '#framework/core/durations';
import { DateUtil } from '#framework/time/DateUtil';
import { daysSince, nextMidnight } from '#framework/time/midnights';
import { type Phase, PhaseClock } from '#framework/time/PhaseClock';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { GuardConfigValueLO as Value } from '#tables/convoy/GuardConfigValueLO';
import { PlayTimeConfigLO } from '#tables/main/PlayTimeConfigLO';
import type { GuardActivityVo } from './records';

/** `prepare` is the time between the hours of two days. */
export type ConvoyPhase = 'closed' | 'signUp' | 'prepare' | 'open' | 'truce';

interface Hours {
  from: number;
  to: number;
}

const WORDS: Readonly<Record<ConvoyPhase, string>> = {
  closed: '',
  signUp: '报名中',
  prepare: '备战中',
  open: '开启中',
  truce: '休战中',
};

/** The dates of a season: an enrolment, days with hours in which the road is open, and a truce. */
export class ConvoySeason {
  private vo: GuardActivityVo | undefined;
  private hours: readonly Hours[] = [];
  private readonly clock: PhaseClock<ConvoyPhase>;

  constructor(onPhase: () => void) {
    this.clock = new PhaseClock(() => this.phases, onPhase);
  }

  set(vo: GuardActivityVo | null | undefined): void {
    this.vo = vo ?? undefined;
    this.hours = vo ? openHours(vo.readyTime, vo.rewardTime) : [];
    this.clock.update();
  }

  /** -1 without a season. */
  get season(): number {
    return this.vo?.season ?? -1;
  }

  get group(): number {
    return this.vo ? (this.vo.group ?? 0) : -1;
  }

  get startTime(): number {
    return this.vo?.startTime ?? -1;
  }

  get endTime(): number {
    return this.vo?.endTime ?? -1;
  }

  /** The servers that take part, as texts. */
  get serverIds(): readonly string[] {
    return this.vo?.serverIds ?? [];
  }

  get phase(): ConvoyPhase {
    return this.clock.phase ?? 'closed';
  }

  get phaseText(): string {
    return WORDS[this.phase];
  }

  /** The end of the running phase; after the season the beginning of the next one, and 0 without any. */
  get phaseEndTime(): number {
    return this.vo ? this.clock.endTime || this.nextOpenTime : 0;
  }

  get nextOpenTime(): number {
    return this.endTime + (PlayTimeConfigLO.get(UiId.GUARD)?.gapMinute ?? 0) * MINUTE_MS;
  }

  get isRunning(): boolean {
    return this.phase !== 'closed';
  }

  /** The beginning or end that comes next; 0 when none is known. */
  get nextTime(): number {
    if (!this.vo) return 0;
    return [this.startTime, this.endTime, this.nextOpenTime].find((time) => time > TimerMgr.time) ?? 0;
  }

  /** "02:10:00后开启" while there is no season; empty when nobody knows the next. */
  get waitText(): string {
    const { nextTime } = this;
    return this.isRunning || !nextTime ? '' : `${DateUtil.chineseCountDown(nextTime - TimerMgr.time)}后开启`;
  }

  /** Whether the road is open, or opens within an hour. */
  get isNear(): boolean {
    const { time } = TimerMgr;
    return this.hours.some(({ from, to }) => from - DateUtil.ONE_HOUSE <= time && time < to);
  }

  /**
   * For the call that gathers the guild: from `beforeMs` before each opening until the road closes. `changeTime` is when
   * that may change, `coolEndTime` when a pause between two calls is cut short, `endTime` when a call that stands goes.
   */
  gathering(beforeMs: number): { isDue: boolean; changeTime: number; coolEndTime: number; endTime: number } {
    const { time } = TimerMgr;
    const next = this.hours.find(({ to }) => to > time);
    if (!next) {
      const changeTime = this.isRunning ? this.endTime : this.nextTime;
      return { isDue: false, changeTime, coolEndTime: 0, endTime: 0 };
    }
    const isDue = time >= next.from - beforeMs;
    // In the evening before, a call stands only until the road opens.
    const isToday = daysSince(next.from) >= 0 || time < (this.vo?.readyTime ?? 0);
    return {
      isDue,
      changeTime: isDue ? next.to : next.from - beforeMs,
      coolEndTime: time < next.from ? next.from : 0,
      endTime: isToday ? next.to : next.from,
    };
  }

  private get phases(): Phase<ConvoyPhase>[] {
    const { vo } = this;
    if (!vo) return [];
    const days = this.hours.flatMap(({ from, to }): Phase<ConvoyPhase>[] => [
      { name: 'open', from },
      { name: 'prepare', from: to },
    ]);
    return [
      { name: 'closed', from: 0 },
      { name: 'signUp', from: vo.startTime },
      // Where two begin at once, the later in the list counts.
      { name: 'prepare', from: vo.readyTime },
      ...days,
      { name: 'truce', from: vo.rewardTime },
      { name: 'closed', from: vo.endTime },
    ];
  }
}

/** The hours of each day between two times. Those that meet at midnight are one. */
function openHours(readyTime: number, rewardTime: number): Hours[] {
  const all: Hours[] = [];
  for (let day = readyTime; day < rewardTime; day = nextMidnight(day)) {
    const from = Math.max(readyTime, atHour(day, Value.DAILY_OPEN_HOURS ?? 0));
    const to = Math.min(rewardTime, atHour(day, Value.DAILY_END_HOURS ?? 0));
    const last = all.at(-1);
    if (from >= to) continue;
    if (last?.to === from) last.to = to;
    else all.push({ from, to });
  }
  return all;
}

function atHour(time: number, hour: number): number {
  return new Date(time).setHours(hour, 0, 0, 0);
}

/** "6/1 00:00:00~6/7 23:59:59": an end at midnight is still the day before. With years when they differ. */
export function periodText(start: number, end: number): string {
  const isMidnight = new Date(end).setHours(0, 0, 0, 0) === end;
  const dates = [start, isMidnight ? end - 1000 : end].map((time) => new Date(time)) as [Date, Date];
  const hasYears = dates[0].getFullYear() !== dates[1].getFullYear();
  return dates
    .map((date) => {
      const year = hasYears ? `${date.getFullYear()}/` : '';
      return `${year}${date.getMonth() + 1}/${date.getDate()} ${DateUtil.getFormatTime3(date.getTime())}`;
    })
    .join('~');
}
