import { constants, Text } from '../core/table';

export const TeamTowerValueConfigLO = constants('TeamTowerValueConfigLO', {
  /** The condition for the bubble on the main scene. */
  TEAM_ENTER_STATE_CONDITION: Text,
});
