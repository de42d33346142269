import { world } from '#sandbox/game/acceptPlayer';
import { nextHour } from '#sandbox/game/WorldClock';

const MORNING = 10;

/**
 * Turns the local world's clock, which its pages follow, to the next morning. Their frames run ahead of it, so around
 * midnight they would find closed what it still has open; and at night much is closed.
 */
export function turnToMorning(): void {
  const now = world.now();
  world.passTime(nextHour(now, MORNING) - now);
}
