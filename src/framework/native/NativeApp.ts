/** What the app around the client offers: a message channel both ways, two direct calls, and the system's own. */
export interface NativeApp {
  send(name: string, argument?: string | null): void;
  /** Replies come under the name of their request; the app also sends messages of its own. */
  listen(receive: (name: string, text: string) => void): void;
  callStatic(method: string, signature: string, argument: number | boolean): void;
  copyText(text: string): void;
  openURL(url: string): void;
}

/** Filled by the native host before the scripts run. */
export const nativeHost: { app: NativeApp | null } = { app: null };
