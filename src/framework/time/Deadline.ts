import { TimerMgr } from './TimerMgr';

/** The one time of the server that its owner waits for. Setting it anew forgets the one before. */
export class Deadline {
  private id = 0;

  /** From `set` until `clear`, also once the time has come. */
  get isSet(): boolean {
    return this.id !== 0;
  }

  /** A time that has come already ends on the next frame. */
  set(endTime: number, onEnd: () => void, everySecond?: () => void): void {
    this.clear();
    this.id = TimerMgr.setDeadline(endTime, onEnd, everySecond);
  }

  clear(): void {
    TimerMgr.removeTimeById(this.id);
    this.id = 0;
  }
}
