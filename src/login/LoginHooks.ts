/**
 * What the login's models need of its scenes and its flow, which stand above them. The login's contribution fills the
 * slots.
 */
export class LoginHooks {
  static openServerChoice: (() => void) | null = null;
  static isServerChoiceOpen: (() => boolean) | null = null;
  /** Fetches the code of the game behind the login, once. False when it did not come. */
  static loadGame: (() => Promise<boolean>) | null = null;
  /** Called when the line to the chosen server is open. */
  static startFlow: (() => void) | null = null;

  static reset(): void {
    LoginHooks.openServerChoice = null;
    LoginHooks.isServerChoiceOpen = null;
    LoginHooks.loadGame = null;
    LoginHooks.startFlow = null;
  }
}
