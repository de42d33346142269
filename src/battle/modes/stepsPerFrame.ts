import { App } from '#framework/App';
import { Timer } from '#framework/core/Timer';

const STEPS_PER_SECOND = 60;

/**
 * Counts how many fast steps a simulation has to make since the last call, for its clock's `fpsRate`: 1 at 60 frames a
 * second, 2 at 30. They are whole steps, so that battles have the same course at every frame rate.
 */
export function stepsPerFrame(): () => number {
  const { timer } = App;
  let last = timer.currTimer;
  let owed = 0;
  return () => {
    const passed = Math.min(timer.currTimer - last, Timer.LONGEST_FRAME_MS);
    last = timer.currTimer;
    owed += (passed * STEPS_PER_SECOND) / 1000;
    const steps = Math.round(owed);
    owed -= steps;
    return steps;
  };
}
