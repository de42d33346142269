interface HostConsole {
  log(...args: unknown[]): void;
  warn(...args: unknown[]): void;
  error(...args: unknown[]): void;
}

/** The host's console, reached without its type declarations: this folder knows no host. */
export const hostConsole: HostConsole = (globalThis as unknown as { console: HostConsole }).console;
