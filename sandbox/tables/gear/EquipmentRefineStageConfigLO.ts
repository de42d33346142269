import { rows } from '#tables/core/TableWriter';
import { EquipmentRefineStageConfigLO } from '#tables/gear/EquipmentRefineStageConfigLO';
import { SOUL_SAND } from './souls';

const CAP = 30;

export default rows(
  EquipmentRefineStageConfigLO,
  Array.from({ length: CAP }, (_, index) => ({
    id: index + 1,
    level: index + 1,
    baseAttrRate: 5 * index,
    costs: `2_${SOUL_SAND}_${20 + 10 * index}`,
  })),
);
