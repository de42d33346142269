import { constants, Text } from '../core/table';

/** Constants of the loop sign-in. */
export const LoopSignValueConfigLO = constants('LoopSignValueConfigLO', { CONDITION_ID: Text });
