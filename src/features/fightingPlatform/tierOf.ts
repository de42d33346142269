import { FightingPlatformRankConfigLO } from '#tables/fightingPlatform/FightingPlatformRankConfigLO';

/** What a place is called; nothing for an unranked player. */
export function tierOf(rank = 0) {
  return FightingPlatformRankConfigLO.getAll()
    .filter(({ id }) => id <= rank)
    .at(-1);
}
