import { rows } from '#tables/core/TableWriter';
import { VeinConfigLO } from '#tables/vein/VeinConfigLO';
import { VEINS } from './veins';

export default rows(
  VeinConfigLO,
  VEINS.map(({ id, name, level, stageBefore }) => ({
    id,
    name,
    template: `vein/pages/templates/Vein${name}`,
    lastVeinLevel: stageBefore > 0 ? [id - 1, stageBefore] : [],
    condition: `LEVEL_${level}`,
  })),
);
