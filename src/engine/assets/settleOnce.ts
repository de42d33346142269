import { ErrorHook } from '#framework/core/ErrorHook';
import type { Done } from './Downloader';

/**
 * Runs a step of a load that other code may have replaced. `done` is called exactly once, even if the step throws. An
 * error that comes after that belongs to the receiver.
 */
export function settleOnce(run: (settle: Done) => void, done: Done): void {
  let isSettled = false;
  const settle: Done = (error, content) => {
    if (isSettled) return;
    isSettled = true;
    done(error, content);
  };
  try {
    run(settle);
  } catch (error) {
    if (isSettled) ErrorHook.report(error, 'loading');
    else settle(error instanceof Error ? error : new Error(String(error)));
  }
}
