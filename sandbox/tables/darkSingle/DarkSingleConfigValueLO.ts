import { values } from '#tables/core/TableWriter';
import { DarkSingleConfigValueLO } from '#tables/darkSingle/DarkSingleConfigValueLO';
import { DreamItem } from './dreams';

export default values(DarkSingleConfigValueLO, {
  DARK_SINGLE_COST: `2_${DreamItem.TICKET}_1`,
  DARK_SINGLE_DURATION: 300,
  DARK_SINGLE_BOSS_DURATION: 90,
  DARK_SINGLE_ELITE_PROGRESS: 80,
  DARK_SINGLE_LIMIT: 5,
  LEVEL_REVIVE_TIMES: 2,
  MULTIPLES_SWITCH_LIST: [1, 2, 3, 5],
  RANDOM_MAPS: ['jianzhong', 'jianzhong', 'jianzhong', 'xueling', 'jiangnan'],
});
