/** How much is there by now, from 0 to 1, of what comes evenly within `ms` from a time on. */
export function shareSince(time: number, now: number, ms: number): number {
  return Math.min(1, Math.max(0, now - time) / ms);
}
