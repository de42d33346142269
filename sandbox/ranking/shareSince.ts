import { clamp } from '#framework/core/numbers';

/** The share, from 0 to 1, that has come until `now` of something that comes evenly in the `ms` after `time`. */
export function shareSince(time: number, now: number, ms: number): number {
  return clamp((now - time) / ms, 0, 1);
}
