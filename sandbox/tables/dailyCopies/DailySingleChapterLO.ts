import { rows } from '#tables/core/TableWriter';
import { DailySingleChapterLO } from '#tables/dailyCopies/DailySingleChapterLO';
import { CHAPTERS } from './copies';

/** The first victory pays gold, and twice the lesser things of a sweep. */
export default rows(
  DailySingleChapterLO,
  CHAPTERS.map(({ id, type, name, index, difficulty, enemy, level, loot }) => ({
    id,
    type,
    name,
    enemy,
    reward: loot.map(({ thing, amount }) => `${thing}_${amount}`).join(),
    firstReward: [
      `0_1_${22 + 2 * index}`,
      ...loot.slice(1).map(({ thing, amount }) => `${thing}_${2 * amount}`),
    ].join(),
    preChapter: index > 0 ? id - 1 : undefined,
    difficulty,
    levelLimit: level,
  })),
);
