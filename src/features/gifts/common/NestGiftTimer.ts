import { TimerMgr } from '#framework/TimerMgr';

/** One countdown to a time of the server. */
export abstract class NestGiftTimer {
  private timerId = 0;

  start(endTime: number): void {
    this.clear();
    if (endTime <= TimerMgr.time) this.onOver();
    else this.timerId = TimerMgr.setDeadline(endTime, () => this.onOver());
  }

  clear(): void {
    TimerMgr.removeTimeById(this.timerId);
  }

  protected abstract onOver(): void;
}
