interface HostConsole {
  log(...args: unknown[]): void;
  warn(...args: unknown[]): void;
  error(...args: unknown[]): void;
}

/** The host's console without its type declarations, as this folder depends on no host. */
export const hostConsole: HostConsole = (globalThis as unknown as { console: HostConsole }).console;
