import { rows } from '#tables/core/TableWriter';
import { ThemeTrialAdditionConfigLO } from '#tables/lottery/ThemeTrialAdditionConfigLO';
import { rowsOf } from '../activity/activityRows';
import { THEME_TRIAL } from './activities';

export default rows(
  ThemeTrialAdditionConfigLO,
  rowsOf(
    THEME_TRIAL,
    [5, 6, 7, 8, 9, 10].map((star) => ({
      star,
      rateMap: { ATTACK: (7 * (star - 4)) / 100, CRIT_DAMAGE: (star - 3) / 20 },
    })),
  ),
);
