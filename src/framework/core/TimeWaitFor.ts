import { Timer } from './Timer';

/** Waits in asynchronous code, by the clock of the frame loop. */
export class TimeWaitFor {
  /** 0 or less resolves at once. */
  static WaitForMS(ms: number): Promise<void> {
    if (!(ms > 0)) return Promise.resolve();
    return new Promise((resolve) => Timer.gSysTimer.once(ms, null, resolve));
  }

  static WaitForFrame(frames: number): Promise<void> {
    if (!(frames > 0)) return Promise.resolve();
    return new Promise((resolve) => Timer.gSysTimer.frameOnce(frames, null, resolve));
  }
}
