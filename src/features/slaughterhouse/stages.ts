import type { TableRow } from '#tables/core/TableRow';
import type { AbattoirRankStageRewardConfigLO } from '#tables/slaughterhouse/AbattoirRankStageRewardConfigLO';

export type RankStage = TableRow<typeof AbattoirRankStageRewardConfigLO>;

const PODIUM = 3;

/** Rises with better places. The first three stages need the place of their id, all others one before it. */
export function needOfStage({ id }: RankStage): number {
  return id <= PODIUM ? -id : 1 - id;
}

/** The place that is enough for it; one without an end is told by its beginning. */
export function targetOf({ range = [] }: RankStage): number {
  const [first = 0, last = 0] = range;
  return last > 0 ? last : first;
}

/** "4-10", "51+" */
export function placesOf({ range = [] }: RankStage): string {
  const [first = 0, last] = range;
  if (last === undefined) return `${first}`;
  return last > 0 ? `${first}-${last}` : `${first}+`;
}
