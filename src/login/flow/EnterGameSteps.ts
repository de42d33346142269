import { ErrorHook } from '#framework/core/ErrorHook';

/** Steps of the features when the player enters the game. `EnterGameMgr` knows the order. */
export interface EnterGameStep {
  createNoticeBanner: () => void;
  createTaskBanner: () => unknown;
  startPowerSaving: () => void;
  prepareVipService: () => void;
  /** Notes the functions that are open already, so that they are not announced as new. */
  noteOpenFunctions: () => void;
  openMainScene: () => void;
  openDebugButton: () => void;
  /** Settles when the screen is uncovered. */
  startIdleBattle: () => Promise<void>;
  checkGuide: () => void;
  openClickLayer: () => void;
  /** Shows what the player's idle battle brought while they were away. `onClose` also runs if there is nothing. */
  openOfflineReward: (onClose: () => void) => void;
  checkSidebarGift: () => void;
}

/** The windows that greet the player, in their order. Each decides by itself whether to open. */
export const GREETINGS = [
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

/** The contributions of the features fill the steps; a step that none has filled is left out. */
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

/** Runs one feature's step. If it fails, the other features and the player go on. */
function guarded(name: string, run: () => unknown): unknown {
  const report = (error: unknown) => ErrorHook.report(error, `entering the game, step ${name}`);
  try {
    const result = run();
    return result instanceof Promise ? result.catch(report) : result;
  } catch (error) {
    return report(error);
  }
}
