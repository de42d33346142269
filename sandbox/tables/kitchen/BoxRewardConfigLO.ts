import { rows } from '#tables/core/TableWriter';
import { BoxRewardConfigLO } from '#tables/item/BoxRewardConfigLO';
import { DISHES, FIRST_DISH } from './kitchen';

export default rows(
  BoxRewardConfigLO,
  DISHES.map(({ contents }, index) => ({
    id: FIRST_DISH + index,
    itemContent: `DISH_${index + 1}`,
    rewards: contents,
  })),
);
