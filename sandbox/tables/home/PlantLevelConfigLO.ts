import { rows } from '#tables/core/TableWriter';
import { PlantLevelConfigLO } from '#tables/home/PlantLevelConfigLO';
import { SOILS } from './crops';

export default rows(
  PlantLevelConfigLO,
  SOILS.map(({ level, soils }) => ({ id: level, unlockNum: soils })),
);
