import playerFeature from '../features/player';
import type { Player } from '../game/Player';
import { type Fighter, heroFighter } from './heroFighter';

/** Whose martial arts a player uses unless a feature arms them with their own. */
const FIRST_SCHOOL = 1;

/** The player's lineup as it is now, with what every feature adds to it in `arms`. */
export function playerFighter(player: Player): Fighter {
  const { id, name, role } = player;
  const fighter = heroFighter({ id, name, role, level: player.stateOf(playerFeature).playerVo.level }, FIRST_SCHOOL);
  for (const feature of player.world.features.all) feature.arms?.(player.stateOf(feature), fighter, player);
  return fighter;
}
