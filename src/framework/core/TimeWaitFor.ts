import { Timer } from './Timer';

/** Pauses of a flow of several steps, on the clock of the frame loop. */
export class TimeWaitFor {
  /** 0 or less goes on at once. */
  static WaitForMS(ms: number): Promise<void> {
    if (!(ms > 0)) return Promise.resolve();
    return new Promise((resolve) => Timer.gSysTimer.once(ms, null, resolve));
  }

  static WaitForFrame(frames: number): Promise<void> {
    if (!(frames > 0)) return Promise.resolve();
    return new Promise((resolve) => Timer.gSysTimer.frameOnce(frames, null, resolve));
  }
}
