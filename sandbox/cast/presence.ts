import type { Id } from '#framework/requests/Commands';
import type { GameWorld } from '../game/GameWorld';
import { HOUR_MS, MINUTE_MS } from '../game/WorldClock';
import { castMember } from './cast';

/** How long one of the cast stays in the game after doing something. */
const STAY_MS = 15 * MINUTE_MS;

const newSightings = () => new Map<string, number>();

/** Call it when one of the cast does something that others hear of. */
export function seeCast(world: GameWorld, id: Id, time = world.now()): void {
  const sightings = world.shared(newSightings);
  if (castMember(id)) sightings.set(`${id}`, Math.max(time, sightings.get(`${id}`) ?? 0));
}

/** Whether one of the cast is in the game, and when they last were. */
export function presenceOf(world: GameWorld, { id, place }: { id: string; place: number }) {
  const seenAt = world.shared(newSightings).get(id) ?? 0;
  const lastTime = Math.max(seenAt, world.now() - (1 + (place % 60)) * HOUR_MS);
  return { online: place % 3 !== 0 || world.now() - seenAt < STAY_MS, lastTime };
}
