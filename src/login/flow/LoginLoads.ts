import { ErrorHook } from '#framework/core/ErrorHook';

export type Load = () => unknown;

/**
 * When something is loaded. `launch`: together, before the login is shown. `must`: together, while the player
 * logs in; each is asked again later, so it keeps what it has. `views`: one after another behind these, the views of
 * the first minutes. `ahead`: behind them, if the player still chooses a server; nobody waits for it. `later`: once the
 * player has arrived.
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

  /** By a name, so that a load which is added twice runs once. */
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

/** A part that fails is missed later; it must not keep the player out. */
async function runOne([name, load]: [string, Load]): Promise<void> {
  try {
    await load();
  } catch (error) {
    ErrorHook.report(error, `loading ${name}`);
  }
}
