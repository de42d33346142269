import { BattleModuleIdx } from '#net/protocol/BattleModuleIdx';
import { game } from './GameDriver';

/** The server doesn't judge the next battle that is fought to its end. */
export function refuseResult(): void {
  const { MODULE: module, UPLOAD_BATTLE_RESULT: command } = BattleModuleIdx;
  game.player.world.cuts.push({ module, command, at: 'refusal' });
}
