import { DateUtil } from '#framework/time/DateUtil';
import { PhaseClock } from '#framework/time/PhaseClock';
import { Schedule } from '#framework/time/Schedule';
import { TimerMgr } from '#framework/time/TimerMgr';
import { FamousConfigSettingLO as Value } from '#tables/famousBoss/FamousConfigSettingLO';
import { FamousBossState as State } from './FamousBossState';
import { rateAt } from './phaseRules';
import type { BossDates } from './records';

/** The main scene speaks of the event this long before its start. */
const ANNOUNCED_MS = 6 * DateUtil.ONE_HOUSE;
/** The server may be late with the dates of an event whose time has come. */
const LATE_MS = 1000;

const OPEN: readonly State[] = [State.Start, State.Robber];

export const isOpenState = (state: State | undefined) => !!state && OPEN.includes(state);

/** The dates of the event, and the state that follows from them. */
export class BossSchedule {
  private dates: BossDates | undefined;
  private cronStart = 0;
  private readonly clock: PhaseClock<State>;

  constructor(onState: (now: State, before: State) => void) {
    const onPhase = (now = State.None, before = State.None) => onState(now, before);
    this.clock = new PhaseClock(() => this.phases, onPhase);
  }

  set(dates: BossDates | null | undefined): void {
    // The device may have slept from one event into the next: the former ends first.
    if (this.dates) this.update();
    this.dates = dates && (dates.start > 0 || dates.end > 0) ? dates : undefined;
    this.cronStart = 0;
  }

  /** Tells of the change that new dates or a pause of the line have brought. */
  update(): void {
    this.clock.update();
  }

  get state(): State {
    return this.clock.phase ?? State.None;
  }

  get isOpen(): boolean {
    return isOpenState(this.state);
  }

  get startTime(): number {
    return this.dates?.start ?? 0;
  }

  get endTime(): number {
    return this.dates?.end ?? 0;
  }

  get days(): number {
    return this.dates?.days ?? 0;
  }

  /** When the next state begins; after an event it is the start of the next one. */
  get changeTime(): number {
    return this.state === State.End ? this.nextStartTimeStamp : this.clock.endTime;
  }

  /** The next start by the table, also while the server has named no date. Menus ask all the time. */
  get nextStartTimeStamp(): number {
    const { time } = TimerMgr;
    const isPast = this.cronStart <= time && this.startTime <= time;
    if (!this.cronStart || isPast) this.cronStart = Schedule.next(Value.START_CRON, time);
    return this.cronStart;
  }

  /** The event should have begun, but the server hasn't said so yet. */
  get isLate(): boolean {
    return this.state !== State.None && !this.isOpen && TimerMgr.time > this.nextStartTimeStamp + LATE_MS;
  }

  /** The event begins within hours. */
  get isNear(): boolean {
    const { state } = this;
    return (state === State.Wait || state === State.Prepare) && TimerMgr.time >= this.startTime - ANNOUNCED_MS;
  }

  /** The times of the call that gathers the guild: from `beforeMs` before the next state, until the event ends. */
  gathering(beforeMs: number) {
    const { state, isOpen, changeTime, endTime } = this;
    const { time } = TimerMgr;
    const dueTime = isOpen ? 0 : changeTime - beforeMs;
    return {
      isDue: state !== State.None && time >= dueTime,
      changeTime: dueTime > time ? dueTime : changeTime,
      coolEndTime: isOpen ? 0 : changeTime,
      endTime: endTime > time ? endTime : 0,
    };
  }

  /** When `isNear` changes next; 0 when it doesn't. */
  get nearTime(): number {
    const time = this.startTime - ANNOUNCED_MS;
    return time > TimerMgr.time ? time : 0;
  }

  /** What a hit earns now, as a factor. */
  get scoreRate(): number {
    return rateAt((TimerMgr.time - this.startTime) / DateUtil.ONE_MINUE);
  }

  private get phases() {
    const { dates } = this;
    if (!dates) return [];
    const early = (Value.FAMOUS_BOSS_PREPARE_TIME ?? 0) * DateUtil.ONE_MINUE;
    return [
      { name: State.Wait, from: 0 },
      { name: State.Prepare, from: dates.prepare - early },
      { name: State.Start, from: dates.start },
      { name: State.Robber, from: Math.max(dates.start, dates.robber) },
      { name: State.End, from: dates.end },
    ];
  }
}
