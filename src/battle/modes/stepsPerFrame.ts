import { Host } from '#engine/host/Host';
import { App } from '#framework/App';

const FULL_FRAME_RATE = 60;

/** For a simulation with fast steps: so that it is as fast at 30 frames a second as at 60. */
export function stepsPerFrame(): number {
  return Host.onNative
    ? Math.max(1, (App.timer.delta * FULL_FRAME_RATE) / 1000)
    : FULL_FRAME_RATE / App.appInfo.frameRate;
}
