import type { TableRow } from '#tables/core/TableRow';
import { DailySingleChapterLO } from '#tables/dailyCopies/DailySingleChapterLO';
import { DailySingleDifficultyLO } from '#tables/dailyCopies/DailySingleDifficultyLO';

export type Chapter = TableRow<typeof DailySingleChapterLO>;

/** The difficulties of a kind, in the order of their first chapters. A kind without any has one with an empty name. */
export function allDifficulty(type: number): string[] {
  return [...new Set(DailySingleChapterLO.getMulti(['type'], [type]).map(({ difficulty }) => difficulty))];
}

export function getDailySingleLosByDiff(key: string): readonly Chapter[] {
  return DailySingleChapterLO.getMulti(['difficulty'], [key]);
}

/** What opens a difficulty; nothing for the first one. */
export function getUnlockDesc(key: string): string {
  const keys = allDifficulty(getDailySingleLosByDiff(key)[0]?.type ?? 0);
  const before = keys[keys.indexOf(key) - 1];
  if (before === undefined) return '';
  const [earlier, later] = [before, key].map((each) => DailySingleDifficultyLO.get(each)?.diffName);
  if (!earlier || !later) return '通关上一个难度';
  return `通关${earlier}${getDailySingleLosByDiff(before).length}即可解锁${later}`;
}
