import { rows } from '#tables/core/TableWriter';
import { InstallEnterLevelConfigLO } from '#tables/home/InstallEnterLevelConfigLO';
import { HOUSES, PLACE_LEVELS } from './buildings';

export default rows(
  InstallEnterLevelConfigLO,
  HOUSES.filter(({ companions }) => companions).flatMap(({ id: baseId }) =>
    PLACE_LEVELS.map((level, index) => ({ id: baseId * 10 + index, baseId, level, amount: index + 1 })),
  ),
);
