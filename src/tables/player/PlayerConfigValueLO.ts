import { Cost, constants, Float, Int, Lang, list } from '../core/table';

/** Constants of the player's record. */
export const PlayerConfigValueLO = constants('PlayerConfigValueLO', {
  TEMP_SERVER_NAME: Lang,
  /** Hours between two changes of the name. */
  RESET_NAME_CD_TIME: Float,
  PLAYER_RENAME_COSTS: Cost,
  /** The least and the greatest length of a name. */
  PLAYER_NAME_LIMIT: list(Int),
});
