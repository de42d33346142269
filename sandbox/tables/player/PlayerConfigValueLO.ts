import { values } from '#tables/core/TableWriter';
import { PlayerConfigValueLO } from '#tables/player/PlayerConfigValueLO';

export default values(PlayerConfigValueLO, {
  TEMP_SERVER_NAME: '江湖',
  RESET_NAME_CD_TIME: 72,
  PLAYER_RENAME_COSTS: '0_1_200',
  PLAYER_NAME_LIMIT: [2, 14],
});
