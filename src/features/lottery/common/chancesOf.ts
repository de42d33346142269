import type { RewardSOs } from '#model/reward/RewardSOs';
import type { Chance } from '../recruit/odds';

/** The first reward of each row of a pool, for the cells of an odds window. */
export function chancesOf<Row extends { rewards?: RewardSOs | undefined }>(
  rows: readonly Row[],
  chanceOf?: (row: Row) => number,
): Chance[] {
  return rows.flatMap((row) => {
    const reward = row.rewards?.item1st;
    return reward ? { reward, chance: chanceOf?.(row) } : [];
  });
}
