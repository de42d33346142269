/** The functions of the native app: a message channel in both directions, two direct calls, and those of the system. */
export interface NativeApp {
  send(name: string, argument?: string | null): void;
  /** Answers have the name of their request. The app also sends messages of its own. */
  listen(receive: (name: string, text: string) => void): void;
  callStatic(method: string, signature: string, argument: number | boolean): void;
  copyText(text: string): void;
  openURL(url: string): void;
}

/** Set by the native host before the scripts run. */
export const nativeHost: { app: NativeApp | null } = { app: null };
