import { constants, Int } from '../core/table';

export const AssignValueConfigLO = constants('AssignValueConfigLO', {
  /** Heroes on patrol. */
  RANDOM_MODEL_NUM: Int,
});
