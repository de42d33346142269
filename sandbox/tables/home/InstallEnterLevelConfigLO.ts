import { rows } from '#tables/core/TableWriter';
import { InstallEnterLevelConfigLO } from '#tables/home/InstallEnterLevelConfigLO';
import { HOUSES } from './buildings';

/** Levels of the building that each open a place. */
const PLACES = [1, 3, 8, 15, 24];

export default rows(
  InstallEnterLevelConfigLO,
  HOUSES.filter(({ companions }) => companions).flatMap(({ id: baseId }) =>
    PLACES.map((level, index) => ({ id: baseId * 10 + index, baseId, level, amount: index + 1 })),
  ),
);
