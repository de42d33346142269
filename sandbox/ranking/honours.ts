import { DAY_MS } from '../game/WorldClock';

/** How often the world has honoured somebody who has stood there since a time: most come on the first day. */
export function honoursSince(time: number, now: number, most: number): number {
  return Math.round(most * Math.min(1, Math.max(0, now - time) / DAY_MS));
}
