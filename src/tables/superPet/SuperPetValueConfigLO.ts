import { Cost, constants, Formula, list, Text } from '../core/table';

/** Constants of the spirit pets. `EXP_COST` buys one point of experience. */
export const SuperPetValueConfigLO = constants('SuperPetValueConfigLO', {
  CONDITION_ID: Text,
  EXP_COST: Cost,
  HAND_BOO_EXP_COST: Cost,
  INIT_VALUE: list(Text),
  INTELLIGENCE_FORMULA: Formula,
  SWALLOW_COST: Cost,
});
