/** Gets the decoded reply: a record with `code` and `content`, or a bare code. */
// biome-ignore lint/suspicious/noExplicitAny: each command has a reply of its own
export type NetCallback = (reply: any) => void;

/** The part of the network manager that the framework uses. It is set as `App.net`. */
export interface NetSender {
  /**
   * The arguments are encoded before the call returns, so their object can be used again. With `isQuiet` the player
   * isn't told of a refusal.
   */
  send(
    moduleId: number,
    command: number,
    args?: object | null,
    callback?: NetCallback | null,
    isJson?: boolean,
    isQuiet?: boolean,
  ): void;
}
