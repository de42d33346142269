import { Jump } from '../core/columns';
import { Cost, constants, Text } from '../core/table';

/** Constants of the homestead. */
export const InstallationConfigValueLO = constants('InstallationConfigValueLO', {
  /** Opens the homestead's tasks. */
  TASK_CONDITION: Text,
  /** For each minute that a wait is shortened by. */
  USE_GOLD_SPEED_UP_COSTS: Cost,
  /** Where companions are won. */
  GET_ENTER_PET_EXE: Jump,
  /** Where more of the building queues is told. */
  PURCHASE_TIME_QUEUE_EXE: Jump,
});
