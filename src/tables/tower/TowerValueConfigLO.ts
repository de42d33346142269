import { constants, Int, Text } from '../core/table';

/** The constants of the trial tower. */
export const TowerValueConfigLO = constants('TowerValueConfigLO', {
  /** How often the daily reward may be claimed, without privileges. */
  DAILY_SWEEP_TIMES: Int,
  OVERWHELMINGLY_CONDITION_ID: Text,
  JUMP_CONDITION_ID: Text,
  DAILY_REW_CONDITION_ID: Text,
});
