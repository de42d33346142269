import { rows } from '#tables/core/TableWriter';
import { CorpsMatchFortressConfigLO } from '#tables/guildWar/CorpsMatchFortressConfigLO';
import { FORTRESSES } from './war';

export default rows(
  CorpsMatchFortressConfigLO,
  FORTRESSES.map(({ id, name, house, enterNum, prelockIds = [] }) => ({
    id,
    name,
    owerIcon: `home_${house}_3`,
    enemyIcon: `home_${house}_2`,
    enterNum,
    prelockIds,
    robotName: `${name}守卫`,
  })),
);
