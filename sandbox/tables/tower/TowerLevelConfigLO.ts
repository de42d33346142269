import { rows } from '#tables/core/TableWriter';
import { TowerLevelConfigLO } from '#tables/tower/TowerLevelConfigLO';
import { WING_FOOD } from '../wing/wings';
import { FLOORS } from './floors';

const SUMMIT_TITLE = ',204_6_1';
/** In turn, so that each floor pays something else than the one before. */
const MATERIALS = ['2_1102', `2_${WING_FOOD}`, '2_1103', '2_1304', '2_1501'];

export default rows(
  TowerLevelConfigLO,
  FLOORS.map(({ id, difficulty, level, monsterId, hasBox }) => ({
    id,
    difficulty,
    level,
    monsterId,
    rewards: `0_1_${10 + 2 * difficulty},0_0_${2000 + 500 * id},${MATERIALS[id % MATERIALS.length]}_${2 + Math.floor(id / 10)}${id === FLOORS.length ? SUMMIT_TITLE : ''}`,
    nodeRewards: hasBox ? `0_1_${50 + 2 * id},2_1401_${1 + Math.floor(id / 25)},2_3901_1` : undefined,
    sweepRewards: `0_0_${4000 + 600 * id},2_1102_${4 + Math.floor(id / 4)},2_${WING_FOOD}_${10 + Math.floor(id / 4)}`,
  })),
);
