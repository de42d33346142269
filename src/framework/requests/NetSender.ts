/** Gets the decoded reply: a record with `code` and `content`, or a bare code. */
// biome-ignore lint/suspicious/noExplicitAny: each command has a reply of its own
export type NetCallback = (reply: any) => void;

/** What the framework needs of the network manager, which fills `App.net`. */
export interface NetSender {
  /**
   * The arguments are encoded before the call returns, so that their object may be used again. With `isQuiet` the
   * player isn't told of a refusal.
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
