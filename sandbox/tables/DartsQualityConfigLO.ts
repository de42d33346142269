import { rows } from '#tables/core/TableWriter';
import { DartsQualityConfigLO } from '#tables/DartsQualityConfigLO';
import { QUALITY_NAMES } from './equipSlots';

export default rows(
  DartsQualityConfigLO,
  QUALITY_NAMES.map((name, index) => ({
    id: index + 1,
    name,
    pztb: `img_pz_${index + 1}`,
    qualityAnim: index < 3 ? '' : `item_quality_${index + 1}`,
    costNum: 10,
    num: 3,
    successRate: 1 - 0.1 * index,
  })),
);
