import { rows } from '#tables/core/TableWriter';
import { DartsQualityConfigLO } from '#tables/darts/DartsQualityConfigLO';
import { GEAR_QUALITIES } from '../item/qualities';

export default rows(
  DartsQualityConfigLO,
  GEAR_QUALITIES.map(({ id, name }) => ({
    id,
    name,
    pztb: `img_pz_${id}`,
    qualityAnim: id < 4 ? '' : `item_quality_${id}`,
    costNum: 10,
    num: 3,
    successRate: 1.1 - 0.1 * id,
  })),
);
