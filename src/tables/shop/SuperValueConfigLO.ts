import { constants, Text } from '../core/table';

/** Constants of the bargain window. */
export const SuperValueConfigLO = constants('SuperValueConfigLO', {
  /** Spelled so in the data. */
  SUPER_POP_CONDITON: Text,
});
