import { constants, Text } from '../core/table';

/** The constants of the endless trial. */
export const EndlessValueConfigLO = constants('EndlessValueConfigLO', {
  /** From then on a victory leads to the next tier. */
  AUTO_CONDITION_ID: Text,
  PRESET_CONDITION_ID: Text,
});
