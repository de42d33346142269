import { App } from '#framework/App';
import { LaunchHooks } from '#framework/launch/LaunchHooks';
import { LoginLoads } from './LoginLoads';

/** After the player has arrived, so that it doesn't compete with what they wait for. */
const LATER_MS = 5000;

/** Loads what the game can't start without, once in a run. */
export class MustResLoadTask {
  /** The load has begun. */
  static isInit = false;
  static isLoadend = false;

  /** Settles when everything is there; at once when the load has begun already: then ask `isLoadend`. */
  static async run(): Promise<void> {
    if (MustResLoadTask.isInit) return;
    MustResLoadTask.isInit = true;
    await LoginLoads.run('must');
    await LoginLoads.run('views');
    MustResLoadTask.isLoadend = true;
    LaunchHooks.loadingPush?.('MUST_RES_LOADED');
    App.timer.once(LATER_MS, MustResLoadTask, MustResLoadTask.runLater);
  }

  static reset(): void {
    MustResLoadTask.isInit = MustResLoadTask.isLoadend = false;
  }

  private static runLater(): void {
    void LoginLoads.run('later');
  }
}
