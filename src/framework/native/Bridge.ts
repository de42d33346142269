export const VibrateStrength = { heavy: 'heavy', medium: 'medium', light: 'light' } as const;
export type VibrateStrength = keyof typeof VibrateStrength;

/** Functions that the client needs from every host. */
export interface Bridge {
  openBrowserUrl(url: string): void;
  /** True when the text was copied. */
  copy(text: string): boolean | Promise<boolean>;
  /** True when the host vibrates. `done` is called at the end. */
  vibrate(ms?: number, strength?: VibrateStrength, done?: () => void): boolean;
  setScreenKeepOn(isOn: boolean): void;
}

const SHORTEST_MS = 15;
const LONGEST_MS = 1000;

/** The length in milliseconds, within the limits. Without one, or with 0 or less, it is the shortest. */
export function vibrationMs(ms = 0): number {
  return ms > 0 ? Math.min(ms, LONGEST_MS) : SHORTEST_MS;
}
