import { ErrorHook } from '#framework/core/ErrorHook';

/** Empties the list and runs its functions. Those that are added meanwhile wait for the next call. */
export function runDelayed(list: (() => void)[]): void {
  for (const run of list.splice(0)) {
    try {
      run();
    } catch (error) {
      ErrorHook.report(error, 'delayed window');
    }
  }
}
