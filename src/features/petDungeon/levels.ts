import { PetDungeonDaysConfigLO } from '#tables/petDungeon/PetDungeonDaysConfigLO';
import { PetDungeonLvConfigLO } from '#tables/petDungeon/PetDungeonLvConfigLO';

/** The level after the last one passed. It has no row when all are passed. */
export function levelAfter(passed: number): number {
  return passed ? passed + 1 : (PetDungeonLvConfigLO.getDefault()?.id ?? 0);
}

export function daysOf(level: number): number[] {
  return PetDungeonDaysConfigLO.getMulti(['level'], [level]).map(({ days }) => days);
}
