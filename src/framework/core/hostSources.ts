/** The host's clocks and random numbers. Tests replace them with functions of their own. */
export const hostSources = {
  /** Milliseconds since 1970 by the device's clock, which the player or the network may change at any time. */
  now: (): number => Date.now(),
  /** Milliseconds since some moment, for measuring. It can't be changed, but it may stop while the device sleeps. */
  steady: (): number => Math.floor(performance.now()),
  /** A random number from 0 up to, but not including, 1. */
  random: (): number => Math.random(),
};
