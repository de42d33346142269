import { Logger } from './Logger';

/** How any part of the client speaks to the player outside its own windows. The UI fills `App.tips`. */
export interface Tips {
  /** A line that goes away by itself. */
  toast(text: string): void;
  /** A question with the one answer "确定"; `onConfirm` runs when it is given. The title is not shown. */
  alert(text: string, title?: string, onConfirm?: () => void): void;
  /** Shows that the line to the server is broken, until `netClose`. */
  netOpen(): void;
  netClose(): void;
}

/** Before there is a UI, what it would say goes to the log. */
export const logOnlyTips: Tips = {
  toast: (text) => Logger.login(text),
  alert: (text) => Logger.login(text),
  netOpen() {},
  netClose() {},
};
