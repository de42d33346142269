import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';

/** One countdown to a time of the server. */
export abstract class NestGiftTimer {
  private readonly deadline = new Deadline();

  start(endTime: number): void {
    this.clear();
    if (endTime <= TimerMgr.time) this.onOver();
    else this.deadline.set(endTime, () => this.onOver());
  }

  clear(): void {
    this.deadline.clear();
  }

  protected abstract onOver(): void;
}
