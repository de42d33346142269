import { rows } from '#tables/core/TableWriter';
import { EquipLevelConfigLO } from '#tables/gear/EquipLevelConfigLO';

export default rows(
  EquipLevelConfigLO,
  Array.from({ length: 200 }, (_, index) => ({
    id: index + 1,
    baseAttrs: [
      { type: 'ATTACK', value: 10 + 2 * index },
      { type: 'HP', value: 100 + 20 * index },
      { type: 'DEFEND', value: 4 + index * 0.6 },
      { type: 'SPEED', value: 3 + index * 0.1 },
    ],
    decomposeReward: `0_0_${50 + 10 * index}`,
  })),
);
