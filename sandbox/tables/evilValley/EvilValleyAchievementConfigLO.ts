import { rows } from '#tables/core/TableWriter';
import { EvilValleyAchievementConfigLO } from '#tables/evilValley/EvilValleyAchievementConfigLO';
import { boxes } from '../treasureBox/boxes';
import { CHAPTERS } from './valley';

const STARS = [6, 12, 18, 24, 30, 36];

export default rows(
  EvilValleyAchievementConfigLO,
  CHAPTERS.flatMap(({ id }) =>
    STARS.map((starNum, index) => ({
      id: id * 10 + index,
      chapterId: id,
      starNum,
      rewards: `0_1_${30 * (index + 1)},${boxes(Math.min(5, id + Math.floor(index / 2)), 1 + (index % 2))}`,
    })),
  ),
);
