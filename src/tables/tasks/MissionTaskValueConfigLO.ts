import { constants, Text } from '../core/table';

export const MissionTaskValueConfigLO = constants('MissionTaskValueConfigLO', {
  /** From this condition on the mission window opens by itself, once. */
  AUTO_POP_CONDITION: Text,
});
