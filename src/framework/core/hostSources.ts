/**
 * The host's clocks and its random numbers, for code that must work without a host.
 * A test puts its own functions in their place.
 */
export const hostSources = {
  /** Milliseconds since 1970, as the device believes: its owner and its network may set it at any moment. */
  now: (): number => Date.now(),
  /** Milliseconds since some moment, for what is to be measured. Nobody can set it, but it may rest while the device does. */
  steady: (): number => Math.floor(performance.now()),
  /** From 0 up to but not including 1. */
  random: (): number => Math.random(),
};
