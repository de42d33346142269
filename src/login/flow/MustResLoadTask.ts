import { LaunchHooks } from '#framework/launch/LaunchHooks';
import { LoginLoads } from './LoginLoads';

/** Loads what the game can't start without. */
export class MustResLoadTask {
  static isLoadend = false;
  private static loading: Promise<void> | null = null;

  /** Settles when every load has ended. The next call repeats only those that have failed. */
  static run(): Promise<void> {
    MustResLoadTask.loading ??= MustResLoadTask.load().finally(() => {
      MustResLoadTask.loading = null;
    });
    return MustResLoadTask.loading;
  }

  static reset(): void {
    MustResLoadTask.isLoadend = false;
    MustResLoadTask.loading = null;
  }

  private static async load(): Promise<void> {
    await LoginLoads.run('must');
    if (MustResLoadTask.isLoadend) return;
    await LoginLoads.run('views');
    MustResLoadTask.isLoadend = true;
    LaunchHooks.loadingPush?.('MUST_RES_LOADED');
  }
}
