import { ErrorHook } from '#framework/core/ErrorHook';

/** What the features do when the player enters the game. `EnterGameMgr` knows the order. */
export interface EnterGameStep {
  createNoticeBanner: () => void;
  createTaskBanner: () => unknown;
  startPowerSaving: () => void;
  prepareVipService: () => void;
  /** Functions that are open already are not announced as new. */
  noteOpenFunctions: () => void;
  openMainScene: () => void;
  openDebugButton: () => void;
  startIdleBattle: () => void;
  checkGuide: () => void;
  openClickLayer: () => void;
  /** Shows what the idle battle brought while the player was away. `onClose` runs also when there is nothing to show. */
  openOfflineReward: (onClose: () => void) => void;
  checkSidebarGift: () => void;
}

/** The windows that greet the player, in their order. Each looks for itself whether its time has come. */
const GREETINGS = [
  'CHARGE_DAY_GIFT',
  'SUPER_VALUE',
  'DAY_SIGN_2',
  'ONE_TIME_ONLY_MALL',
  'LOOP_SIGN',
  'SUBSCRIBE_GIFT',
  'GUARD',
  'POP_FACE',
] as const;
export type Greeting = (typeof GREETINGS)[number];

type Steps = { [Name in keyof EnterGameStep]?: EnterGameStep[Name] };

/** Filled by the contributions of the features; what nobody has filled is left out. */
export class EnterGameSteps {
  private static steps: Steps = {};
  private static greetings: { [Name in Greeting]?: () => void } = {};

  static fill(steps: Steps): void {
    Object.assign(EnterGameSteps.steps, steps);
  }

  static greet(greeting: Greeting, open: () => void): void {
    EnterGameSteps.greetings[greeting] = open;
  }

  static has(name: keyof EnterGameStep): boolean {
    return name in EnterGameSteps.steps;
  }

  static run<Name extends keyof EnterGameStep>(name: Name, ...args: Parameters<EnterGameStep[Name]>): unknown {
    const step = EnterGameSteps.steps[name] as ((...given: unknown[]) => unknown) | undefined;
    return guarded(name, () => step?.(...args));
  }

  static runGreetings(): void {
    for (const greeting of GREETINGS) guarded(greeting, () => EnterGameSteps.greetings[greeting]?.());
  }

  static reset(): void {
    EnterGameSteps.steps = {};
    EnterGameSteps.greetings = {};
  }
}

/** One feature that fails must not keep the others, and the player, out of the game. */
function guarded(name: string, run: () => unknown): unknown {
  const report = (error: unknown) => ErrorHook.report(error, `entering the game, step ${name}`);
  try {
    const result = run();
    return result instanceof Promise ? result.catch(report) : result;
  } catch (error) {
    return report(error);
  }
}
