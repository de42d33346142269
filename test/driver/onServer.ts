import { ItemModuleIdx } from '#net/protocol/ItemModuleIdx';
import { PlayerModuleIdx } from '#net/protocol/PlayerModuleIdx';
import type { Things } from '#sandbox/game/records';
import { game } from './GameDriver';

// What happens to the player without a request. The client hears of it a moment later: `await game.untilAnswered()`.

/** "type_code_amount,…" or records. */
export function gain(things: Things) {
  const records = game.player.give(things);
  game.player.push(ItemModuleIdx.MODULE, ItemModuleIdx.PUSH_COST_ITEMS, records);
  return records;
}

export function lose(things: Things): void {
  game.player.push(ItemModuleIdx.MODULE, ItemModuleIdx.PUSH_COST_ITEMS, game.player.take(things));
}

export function reachLevel(level: number): void {
  game.player.push(PlayerModuleIdx.MODULE, PlayerModuleIdx.PUSH_PLAYER_LEVEL_EXP, { level, exp: 0 });
}
