import { ErrorHook } from '#framework/core/ErrorHook';

/** Steps of other layers while the login information is taken in. `AccountModule` knows the order. */
export interface LoginInfoStep {
  registerRedPoints: () => void;
  /** Puts the class that opens functions into its place. */
  installFunctions: () => void;
  /** Runs at the first login only. */
  initFunctions: () => void;
  /** Runs at the first login only, when the models have settled. */
  enterGame: () => void;
}

/** Filled by the contributions of the layers that own the steps; a missing step is left out. */
export class LoginInfoSteps {
  private static steps: Partial<LoginInfoStep> = {};

  static fill(steps: Partial<LoginInfoStep>): void {
    Object.assign(LoginInfoSteps.steps, steps);
  }

  static run(name: keyof LoginInfoStep): void {
    try {
      LoginInfoSteps.steps[name]?.();
    } catch (error) {
      // One broken layer must not keep the player out of the game.
      ErrorHook.report(error, `login information, step ${name}`);
    }
  }

  static reset(): void {
    LoginInfoSteps.steps = {};
  }
}
