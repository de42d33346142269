import { values } from '#tables/core/TableWriter';
import { TowerValueConfigLO } from '#tables/tower/TowerValueConfigLO';

export default values(TowerValueConfigLO, {
  DAILY_SWEEP_TIMES: 3,
  OVERWHELMINGLY_CONDITION_ID: 'TOWER_FLOOR_5',
  JUMP_CONDITION_ID: 'TOWER_FLOOR_10',
  DAILY_REW_CONDITION_ID: '',
});
