import { ErrorHook } from '#framework/core/ErrorHook';

export type Load = () => unknown;

/**
 * When something is loaded. `launch`: all at once, before the login is shown. `must`: all at once, while the player
 * logs in; these are called again later and keep what they have. `views`: the views of the first minutes, one after
 * another, behind `must`. `ahead`: behind `views`, if the player is still choosing a server; nothing waits for it.
 * `later`: when the player has entered the game.
 */
export type LoadTime = 'launch' | 'must' | 'views' | 'ahead' | 'later';

/** What the layers of the client want to have loaded around the login. */
export class LoginLoads {
  private static readonly loads: Record<LoadTime, Map<string, Load>> = {
    launch: new Map(),
    must: new Map(),
    views: new Map(),
    ahead: new Map(),
    later: new Map(),
  };

  /** Loads are kept by name, so that one which is added twice runs once. */
  static add(time: LoadTime, name: string, load: Load): void {
    LoginLoads.loads[time].set(name, load);
  }

  static async run(time: LoadTime): Promise<void> {
    const loads = [...LoginLoads.loads[time]];
    if (time === 'launch' || time === 'must') await Promise.all(loads.map(runOne));
    else for (const load of loads) await runOne(load);
  }

  static reset(): void {
    for (const loads of Object.values(LoginLoads.loads)) loads.clear();
  }
}

/** Runs one load. If it fails, the error is reported and the player still gets in. */
async function runOne([name, load]: [string, Load]): Promise<void> {
  try {
    await load();
  } catch (error) {
    ErrorHook.report(error, `loading ${name}`);
  }
}
