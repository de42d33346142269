/** The share, from 0 to 1, that has come until `now` of something that comes evenly in the `ms` after `time`. */
export function shareSince(time: number, now: number, ms: number): number {
  return Math.min(1, Math.max(0, now - time) / ms);
}
