import { rows } from '#tables/core/TableWriter';
import { VeinAcupointWarmLevelConfigLO } from '#tables/vein/VeinAcupointWarmLevelConfigLO';
import { ACUPOINT_LEVELS, ACUPOINTS, rounded, WARM_HERB } from './veins';

export default rows(
  VeinAcupointWarmLevelConfigLO,
  ACUPOINTS.flatMap(({ id, step }) =>
    ACUPOINT_LEVELS.map((level) => ({
      id: id * 10 + level,
      acupointId: id,
      level,
      point: level - 1,
      addRate: rounded(2 * step * level),
      costItem: `2_${WARM_HERB}_${level}`,
    })),
  ),
);
