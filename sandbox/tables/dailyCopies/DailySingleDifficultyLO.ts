import { rows } from '#tables/core/TableWriter';
import { DailySingleDifficultyLO } from '#tables/dailyCopies/DailySingleDifficultyLO';
import { DIFFICULTIES } from './copies';

export default rows(
  DailySingleDifficultyLO,
  DIFFICULTIES.map(({ id, diffName, color }) => ({ id, diffName, frontColor: color, bgImg: 'ui_card' })),
);
