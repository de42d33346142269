import { Deadline } from './Deadline';
import { Schedule } from './Schedule';
import { TimerMgr } from './TimerMgr';

export interface Phase<Name extends string = string> {
  name: Name;
  /** Server milliseconds; it lasts until the next one begins. */
  from: number;
}

/** The phases of a season or a day: which one runs, when it ends, and a call when the next has begun. */
export class PhaseClock<Name extends string = string> {
  private readonly deadline = new Deadline();
  private isRunning = false;
  private last: Name | undefined;
  private readonly lookAgain = () => this.update();

  /** `phases` gives them in their order. What runs at the first `update` is no change. */
  constructor(
    private readonly phases: () => readonly Phase<Name>[],
    private readonly onPhase?: (now: Name | undefined, before: Name | undefined) => void,
  ) {}

  /** None before the first. */
  get phase(): Name | undefined {
    return this.phases()
      .filter(({ from }) => from <= TimerMgr.time)
      .at(-1)?.name;
  }

  /** The next phase's beginning; 0 when none follows. */
  get endTime(): number {
    return this.phases().find(({ from }) => from > TimerMgr.time)?.from ?? 0;
  }

  /** Call it after every record that brings dates, the login data too: it may have jumped over a change. */
  update(): void {
    const { endTime, phase, last, isRunning } = this;
    TimerMgr.whenSetBack(this.lookAgain);
    if (endTime) this.deadline.set(endTime, () => this.update());
    else this.deadline.clear();
    this.isRunning = true;
    this.last = phase;
    if (isRunning && phase !== last) this.onPhase?.(phase, last);
  }
}

export interface Opening {
  from: number;
  to: number;
  isOpen: boolean;
}

/**
 * The opening that runs now, else the next, of something that opens at the times of one cron text and closes at
 * those of another or after some milliseconds. All zero when a text is never due.
 */
export function openingOf(startCron: string | undefined, end: string | number): Opening {
  const { time } = TimerMgr;
  const endOf = (from: number) => (typeof end === 'number' ? from + end : Schedule.next(end, from));
  const last = Schedule.previous(startCron);
  if (last && time < endOf(last)) return { from: last, to: endOf(last), isOpen: true };
  const from = Schedule.next(startCron);
  return { from, to: from && endOf(from), isOpen: false };
}
