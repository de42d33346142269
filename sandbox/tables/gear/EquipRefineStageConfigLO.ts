import { rows } from '#tables/core/TableWriter';
import { EquipRefineStageConfigLO } from '#tables/gear/EquipRefineStageConfigLO';

export default rows(
  EquipRefineStageConfigLO,
  [1, 2, 3].map((id) => ({
    id,
    maxLevel: 5 * id,
    levelCosts: `2_1104_${10 * id}`,
    costs: `2_1103_${5 * id}`,
    fixedValues: [{ type: 'HP', value: 200 * id }],
    fixedValue2: [{ type: 'ATTACK', value: 2 * id }],
    rate: 0.05 * id,
  })),
);
