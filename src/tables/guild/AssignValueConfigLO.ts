import { constants, Int } from '../core/table';

export const AssignValueConfigLO = constants('AssignValueConfigLO', {
  /** How many heroes are on patrol. */
  RANDOM_MODEL_NUM: Int,
});
