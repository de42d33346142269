import type { Feature } from '../game/feature';
import type { Player } from '../game/Player';

/** The player as if some features kept these states instead of their own. Only for reading. */
export function withStates(player: Player, states: ReadonlyMap<object, unknown>): Player {
  const stateOf = (feature: Feature<unknown>) => states.get(feature) ?? player.stateOf(feature);
  return Object.assign(Object.create(player), { stateOf });
}
