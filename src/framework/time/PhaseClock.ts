import { Deadline } from './Deadline';
import { Schedule } from './Schedule';
import { TimerMgr } from './TimerMgr';

export interface Phase<Name extends string = string> {
  name: Name;
  /** Start in server milliseconds. The phase lasts until the next one starts. */
  from: number;
}

/** The phases of a season or a day: which one is running, when it ends, and a callback when it changes. */
export class PhaseClock<Name extends string = string> {
  private readonly deadline = new Deadline();
  private isRunning = false;
  private last: Phase<Name> | undefined;
  private readonly lookAgain = () => this.update();

  /**
   * `phases` returns them in order. The one that runs at the first `update` isn't reported as a change. A device may
   * sleep from one season into the same phase of the next: that is a change, too, and `before` is undefined then.
   */
  constructor(
    private readonly phases: () => readonly Phase<Name>[],
    private readonly onPhase?: (now: Name | undefined, before: Name | undefined) => void,
  ) {}

  /** Undefined before the first phase. */
  get phase(): Name | undefined {
    return this.current?.name;
  }

  /** The start of the next phase; 0 when there is none. */
  get endTime(): number {
    return this.phases().find(({ from }) => from > TimerMgr.time)?.from ?? 0;
  }

  /** Call it after every record with dates, including login data, as a change may have been skipped. */
  update(): void {
    const { endTime, current, last, isRunning } = this;
    TimerMgr.whenSetBack(this.lookAgain);
    if (endTime) this.deadline.set(endTime, () => this.update());
    else this.deadline.clear();
    this.isRunning = true;
    this.last = current;
    const isSameName = current?.name === last?.name;
    if (!isRunning || (isSameName && current?.from === last?.from)) return;
    this.onPhase?.(current?.name, isSameName ? undefined : last?.name);
  }

  private get current(): Phase<Name> | undefined {
    return this.phases()
      .filter(({ from }) => from <= TimerMgr.time)
      .at(-1);
  }
}

export interface Opening {
  from: number;
  to: number;
  isOpen: boolean;
}

/**
 * The present opening, or else the next one, of something that opens at the times of a cron text and closes at those of
 * another, or after some milliseconds. All values are 0 when a text is never due.
 */
export function openingOf(startCron: string | undefined, end: string | number): Opening {
  const { time } = TimerMgr;
  const endOf = (from: number) => (typeof end === 'number' ? from + end : Schedule.next(end, from));
  const last = Schedule.previous(startCron);
  if (last && time < endOf(last)) return { from: last, to: endOf(last), isOpen: true };
  const from = Schedule.next(startCron);
  return { from, to: from && endOf(from), isOpen: false };
}
