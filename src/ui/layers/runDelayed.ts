import { ErrorHook } from '#framework/core/ErrorHook';

/** Empties the list and runs what stood in it. What an entry adds waits for the next time. */
export function runDelayed(list: (() => void)[]): void {
  for (const run of list.splice(0)) {
    try {
      run();
    } catch (error) {
      ErrorHook.report(error, 'delayed window');
    }
  }
}
