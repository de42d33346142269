import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import { values } from '#tables/core/TableWriter';

export default values(BattleConfigValueLO, {
  ANGER_SKILL_COST: 1000,
  ANGER_CD: 5,
  MP_RESTORE_TIME: 3000,
  MP_DEFAULT_RESTORE: 30,
  HANG_XIAKE_CD: 6,
  HANG_XIAKE_Rate: 0.5,
  HANG_REDUCE_CD: 0.5,
  IMMORTAL_CD: 2000,
  ELEMENT_COEFFICIENTS: { BING: 1, HUO: 1.1, XUAN: 1, DU: 0.9 },
  OPEN_SPEED2_ID: 'LEVEL_5',
  OPEN_SPEED3_ID: 'LEVEL_30',
  USE_DEFEND_SKILL: 'LEVEL_20',
});
