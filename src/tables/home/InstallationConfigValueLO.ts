import { Jump } from '../core/columns';
import { Cost, constants, Text } from '../core/table';

/** Constants of the homestead. */
export const InstallationConfigValueLO = constants('InstallationConfigValueLO', {
  /** The condition that opens the homestead's tasks. */
  TASK_CONDITION: Text,
  /** The cost of each minute by which a wait is shortened. */
  USE_GOLD_SPEED_UP_COSTS: Cost,
  /** Leads to where companions are won. */
  GET_ENTER_PET_EXE: Jump,
  /** Leads to where more is told of the building queues. */
  PURCHASE_TIME_QUEUE_EXE: Jump,
});
