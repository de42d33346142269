import { Logger } from './Logger';

/** Messages to the player outside of windows. The UI layer fills `App.tips`. */
export interface Tips {
  /** Shows a line that disappears by itself. */
  toast(text: string): void;
  /**
   * Asks a question with the only answer "确定", which calls `onConfirm`. The title isn't shown. Call the returned
   * function to close the question.
   */
  alert(text: string, title?: string, onConfirm?: () => void): () => void;
  /** Shows that the line to the server is broken, until `netClose`. */
  netOpen(): void;
  netClose(): void;
  /** Shows that something is loading, until `resClose`. */
  resOpen(): void;
  resClose(): void;
  /** Covers the screen with clouds while a map is built. `mapClose` opens them. */
  mapOpen(): void;
  mapClose(): void;
  /** Covers the screen with ink while a scene is built. `cutOver` removes it. */
  cut(): void;
  cutOver(): void;
}

/** Used until there is a UI: writes all messages to the log. */
export const logOnlyTips: Tips = {
  toast: (text) => Logger.login(text),
  alert: (text) => {
    Logger.login(text);
    return () => {};
  },
  netOpen() {},
  netClose() {},
  resOpen() {},
  resClose() {},
  mapOpen() {},
  mapClose() {},
  cut() {},
  cutOver() {},
};
