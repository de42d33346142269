import { DAY_MS } from '../game/WorldClock';
import { shareSince } from './shareSince';

/** How often the world has honoured somebody who has stood there since a time: most come on the first day. */
export function honoursSince(time: number, now: number, most: number): number {
  return Math.round(most * shareSince(time, now, DAY_MS));
}
