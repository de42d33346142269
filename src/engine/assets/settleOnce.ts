import { ErrorHook } from '#framework/core/ErrorHook';
import type { Done } from './Downloader';

/**
 * Runs a step of a load that others may have replaced. `done` gets exactly one answer, also when the step
 * throws; an error that comes after the answer is that of whoever received it.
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
