import type { DifficultyRatingCommands } from '#features/difficultyRating/DifficultyRatingNetCmd';
import { DifficultyRatingModuleIdx as Idx } from '#net/protocol/DifficultyRatingModuleIdx';
import { DifficultyRatingConfigLO } from '#tables/main/DifficultyRatingConfigLO';
import { addAttrs } from '../battles/addAttrs';
import type { Fighter } from '../battles/heroFighter';
import { feature } from '../game/feature';
import type { Player } from '../game/Player';
import { standingsOf } from '../ranking/boards';

/** By how many percent enemies are stronger for the player who is ahead of everybody. */
const LEAD = 5;

export default feature<undefined, DifficultyRatingCommands>({
  module: Idx.MODULE,
  answers: { [Idx.GET_RATE]: (_state, { key }, player) => difficultyOf(key, player) },
});

/** By how much a mode's enemies are stronger. Its ranking has the same name. */
export function difficultyOf(mode: string, player: Player): number {
  return standingsOf(player, mode).own?.rank === 1 ? LEAD : 0;
}

/** The enemy as that player meets it. */
export function hardened(enemy: Fighter, mode: string, player: Player): Fighter {
  const share = difficultyOf(mode, player) / 100;
  const { values = {} } = enemy.units[0];
  const grown = share > 0 ? (DifficultyRatingConfigLO.get(mode)?.increaseAttrs ?? []) : [];
  addAttrs(
    enemy,
    grown.map((type) => ({ type, value: Math.round(share * (values[type] ?? 0)) })),
  );
  return enemy;
}
