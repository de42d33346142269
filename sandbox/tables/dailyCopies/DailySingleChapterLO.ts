import { rows } from '#tables/core/TableWriter';
import { DailySingleChapterLO } from '#tables/dailyCopies/DailySingleChapterLO';
import { SOUL_SAND } from '../gear/souls';
import { CHAPTERS, COPIES } from './copies';

export default rows(
  DailySingleChapterLO,
  CHAPTERS.map(({ id, name, difficulty, enemy, level }) => ({
    id,
    type: COPIES,
    name,
    enemy,
    reward: `2_${SOUL_SAND}_${30 + 2 * id},2_1103_${3 + Math.floor(id / 4)},2_1304_${1 + Math.floor(id / 12)}`,
    firstReward: `0_1_${20 + 2 * id},2_1103_${6 + Math.floor(id / 3)},2_1304_${2 + Math.floor(id / 8)}`,
    preChapter: id - 1 || undefined,
    difficulty,
    levelLimit: level,
  })),
);
