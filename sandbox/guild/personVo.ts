import { castMember } from '../cast/cast';
import { baseVoOf } from '../features/player';
import type { GameWorld } from '../game/GameWorld';
import { personOf } from './personOf';

/** How the lists of players show a member. Nothing for whoever is no longer in the world. */
export function personVo(world: GameWorld, id: string) {
  const player = world.allPlayers().find((each) => each.id === id);
  if (!player) return castMember(id)?.baseVo;
  return { ...baseVoOf(player), score: personOf(world, id).fight };
}
