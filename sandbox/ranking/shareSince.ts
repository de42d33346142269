/** How much is there of what comes evenly within `ms` from a time on: 0 to 1. */
export function shareSince(time: number, now: number, ms: number): number {
  return Math.min(1, Math.max(0, now - time) / ms);
}
