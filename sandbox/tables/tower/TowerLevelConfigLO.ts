import { rows } from '#tables/core/TableWriter';
import { TowerLevelConfigLO } from '#tables/tower/TowerLevelConfigLO';

export default rows(
  TowerLevelConfigLO,
  Array.from({ length: 30 }, (_, index) => ({
    id: index + 1,
    difficulty: Math.floor(index / 10) + 1,
    level: (index % 10) + 1,
    monsterId: index + 1,
    rewards: `0_0_${2000 + 500 * index},2_1102_2`,
    nodeRewards: index % 5 === 4 ? '0_1_100,2_1401_1' : '',
    sweepRewards: `0_0_${1000 + 200 * index}`,
  })),
);
