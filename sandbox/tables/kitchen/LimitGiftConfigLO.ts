import { rows } from '#tables/core/TableWriter';
import { LimitGiftConfigLO } from '#tables/gifts/LimitGiftConfigLO';
import { rowsOf } from '../activity/activityRows';
import { DISHES, FIRST_DISH, KITCHEN } from './kitchen';

export default rows(
  LimitGiftConfigLO,
  rowsOf(
    KITCHEN,
    DISHES.map(({ contents: _contents, emblem, ...dish }, index) => ({
      ...dish,
      rewards: `2_${FIRST_DISH + index}_1`,
      giftIcon: `ui_emblem_${emblem}`,
      costShowIcon: `ui_emblem_${emblem}`,
    })),
  ),
);
