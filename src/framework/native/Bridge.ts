export const VibrateStrength = { heavy: 'heavy', medium: 'medium', light: 'light' } as const;
export type VibrateStrength = keyof typeof VibrateStrength;

/** What the client asks of every host. */
export interface Bridge {
  openBrowserUrl(url: string): void;
  /** Whether the text was copied. */
  copy(text: string): boolean | Promise<boolean>;
  /** Whether the host vibrates. `done` comes after the time. */
  vibrate(ms?: number, strength?: VibrateStrength, done?: () => void): boolean;
  setScreenKeepOn(isOn: boolean): void;
}

const SHORTEST_MS = 15;
const LONGEST_MS = 1000;

/** A missing length, or one of 0 or less, is the shortest. */
export function vibrationMs(ms = 0): number {
  return ms > 0 ? Math.min(ms, LONGEST_MS) : SHORTEST_MS;
}
