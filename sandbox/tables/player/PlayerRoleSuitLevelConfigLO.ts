import { rows } from '#tables/core/TableWriter';
import { PlayerRoleSuitLevelConfigLO } from '#tables/player/PlayerRoleSuitLevelConfigLO';

export default rows(
  PlayerRoleSuitLevelConfigLO,
  [1, 2, 3].map((level) => ({
    id: level,
    suitId: 1001,
    level,
    fixedValues: [{ type: 'ATTACK', value: 50 * level }],
    costs: `2_1105_${level * 5}`,
  })),
);
