import { TimerMgr } from './TimerMgr';

/** A server time for which its owner waits. Setting another one replaces it. */
export class Deadline {
  private id = 0;

  /** True from `set` until `clear`, even after the time has come. */
  get isSet(): boolean {
    return this.id !== 0;
  }

  /** If the time has passed already, `onEnd` is called on the next frame. */
  set(endTime: number, onEnd: () => void, everySecond?: () => void): void {
    this.clear();
    this.id = TimerMgr.setDeadline(endTime, onEnd, everySecond);
  }

  clear(): void {
    TimerMgr.removeTimeById(this.id);
    this.id = 0;
  }
}
