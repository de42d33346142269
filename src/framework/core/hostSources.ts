/**
 * The host's clock and its random numbers, for code that must work without a host.
 * A test puts its own functions in their place.
 */
export const hostSources = {
  /** Milliseconds since 1970. */
  now: (): number => Date.now(),
  /** From 0 up to but not including 1. */
  random: (): number => Math.random(),
};
