import { Logger } from './Logger';

/** How any part of the client speaks to the player outside its own windows. The UI fills `App.tips`. */
export interface Tips {
  /** A line that goes away by itself. */
  toast(text: string): void;
  /**
   * A question with the one answer "确定"; `onConfirm` runs when it is given. The title is not shown. What it gives back
   * takes the question away, if it is still there.
   */
  alert(text: string, title?: string, onConfirm?: () => void): () => void;
  /** Shows that the line to the server is broken, until `netClose`. */
  netOpen(): void;
  netClose(): void;
  /** Shows that something is loading, until `resClose`. */
  resOpen(): void;
  resClose(): void;
  /** Covers the screen with clouds while a map is built; `mapClose` parts them. */
  mapOpen(): void;
  mapClose(): void;
  /** Covers the screen with ink while a scene is built; `cutOver` clears it. */
  cut(): void;
  cutOver(): void;
}

/** Before there is a UI, what it would say goes to the log. */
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
