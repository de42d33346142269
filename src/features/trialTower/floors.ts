import type { TableRow } from '#tables/core/TableRow';
import { TowerDiffConfigLO } from '#tables/tower/TowerDiffConfigLO';
import { TowerLevelConfigLO } from '#tables/tower/TowerLevelConfigLO';

export type Floor = TableRow<typeof TowerLevelConfigLO>;

/** The order of the floors: their numbers begin anew in each difficulty. */
export function nextLevelLo({ difficulty, level }: Floor): Floor | undefined {
  return (
    TowerLevelConfigLO.getMultiOne(['difficulty', 'level'], [difficulty, level + 1]) ?? floorsOf(difficulty + 1)[0]
  );
}

export function preLevelLo({ difficulty, level }: Floor): Floor | undefined {
  return (
    TowerLevelConfigLO.getMultiOne(['difficulty', 'level'], [difficulty, level - 1]) ?? floorsOf(difficulty - 1).at(-1)
  );
}

export function firstFloor(): Floor | undefined {
  return floorsOf(TowerDiffConfigLO.getDefault()?.id ?? 0)[0];
}

export function floorsOf(difficulty: number): readonly Floor[] {
  return TowerLevelConfigLO.getMulti(['difficulty'], [difficulty]);
}

export function isAtOrBelow(floor: Floor, other: Floor | undefined): boolean {
  if (!other) return false;
  return floor.difficulty === other.difficulty ? floor.level <= other.level : floor.difficulty < other.difficulty;
}

/** The next floor with a box, from this one on, in its difficulty. */
export function nextNodeRewardLo(from: Floor): Floor | undefined {
  return floorsOf(from.difficulty).find(({ level, nodeRewards }) => nodeRewards && level >= from.level);
}
