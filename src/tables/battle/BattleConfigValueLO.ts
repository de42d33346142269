import { constants, dict, Float, Int, Text } from '../core/table';

export const BattleConfigValueLO = constants('BattleConfigValueLO', {
  ANGER_SKILL_COST: Float,
  /** Seconds without new anger after an anger skill. */
  ANGER_CD: Float,
  /** ms between two steps of MP regeneration. */
  MP_RESTORE_TIME: Int,
  MP_DEFAULT_RESTORE: Float,
  /** Seconds between two casts of companions where one side meets waves. */
  HANG_XIAKE_CD: Float,
  HANG_XIAKE_Rate: Float,
  HANG_REDUCE_CD: Float,
  /** ms that the immortals of a unit rest after one has acted. */
  IMMORTAL_CD: Int,
  ELEMENT_COEFFICIENTS: dict(Float),
  OPEN_SPEED2_ID: Text,
  OPEN_SPEED3_ID: Text,
  ANGER_OPENID: Text,
  USE_DEFEND_SKILL: Text,
  OPEN_HANG_XIAKE: Text,
  OPEN_MAP_EFFECT: Text,
  OPEN_BACKEND_CHARGE: Text,
  OPEN_BACKEND_UNCHARGE: Text,
});
