import type { Player } from './Player';
import { amountsOf, merged, type Things } from './records';

/** Gives the rewards of several rows at once, like things as one record. */
export function giveAll(player: Player, rewards: readonly Things[]) {
  return player.give(merged(rewards.flatMap((things) => amountsOf(things))));
}
