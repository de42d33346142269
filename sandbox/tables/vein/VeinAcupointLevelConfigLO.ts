import { rows } from '#tables/core/TableWriter';
import { VeinAcupointLevelConfigLO } from '#tables/vein/VeinAcupointLevelConfigLO';
import { ACUPOINT_LEVELS, ACUPOINTS, rounded } from './veins';

export default rows(
  VeinAcupointLevelConfigLO,
  ACUPOINTS.flatMap(({ id, type, step }) =>
    ACUPOINT_LEVELS.map((level) => ({
      id: id * 10 + level,
      acupointId: id,
      level,
      fixedValues: level > 1 ? [{ type, value: rounded(step * (level - 1)) }] : [],
      num: Math.ceil(level / 2),
      otherCosts: `0_0_${500 * level}`,
    })),
  ),
);
