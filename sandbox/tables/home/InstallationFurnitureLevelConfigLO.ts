import { rows } from '#tables/core/TableWriter';
import { InstallationFurnitureLevelConfigLO } from '#tables/home/InstallationFurnitureLevelConfigLO';
import { MATERIALS, MAX_HOUSE_LEVEL } from './buildings';

/** At each level of the building a piece rises twice. */
const LEVELS = Array.from({ length: 2 * MAX_HOUSE_LEVEL + 1 }, (_, index) => index + 1);

export default rows(
  InstallationFurnitureLevelConfigLO,
  MATERIALS.flatMap(({ levelType, thing, price }, track) =>
    LEVELS.map((level) => ({
      id: (track + 1) * 100 + level,
      levelType,
      level,
      installLevel: Math.max(1, Math.floor(level / 2)),
      ...(level < LEVELS.length && { costItemList: `${thing}_${price * level}` }),
    })),
  ),
);
