import { rows } from '#tables/core/TableWriter';
import { DailySingleDifficultyLO } from '#tables/dailyCopies/DailySingleDifficultyLO';
import { DIFFICULTIES } from './copies';

export default rows(
  DailySingleDifficultyLO,
  DIFFICULTIES.map(({ id, diffName, color, emblem }) => ({
    id,
    diffName,
    frontColor: color,
    iconImg: `ui_emblem_${emblem}`,
    iconXzImg: `menu_${emblem}`,
    bgImg: 'ui_card',
  })),
);
