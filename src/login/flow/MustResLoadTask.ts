import { LaunchHooks } from '#framework/launch/LaunchHooks';
import { LoginLoads } from './LoginLoads';

/** Loads what the game can't start without, once in a run. */
export class MustResLoadTask {
  static isLoadend = false;
  private static loading: Promise<void> | null = null;

  /** Settles when everything is there. */
  static run(): Promise<void> {
    MustResLoadTask.loading ??= MustResLoadTask.load();
    return MustResLoadTask.loading;
  }

  static reset(): void {
    MustResLoadTask.isLoadend = false;
    MustResLoadTask.loading = null;
  }

  private static async load(): Promise<void> {
    await LoginLoads.run('must');
    await LoginLoads.run('views');
    MustResLoadTask.isLoadend = true;
    LaunchHooks.loadingPush?.('MUST_RES_LOADED');
  }
}
