import { constants, Text } from '../core/table';

/** The constants of the endless trial. */
export const EndlessValueConfigLO = constants('EndlessValueConfigLO', {
  /** The condition from which on a victory leads to the next tier by itself. */
  AUTO_CONDITION_ID: Text,
  PRESET_CONDITION_ID: Text,
});
