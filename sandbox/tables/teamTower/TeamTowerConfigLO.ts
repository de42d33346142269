import { rows } from '#tables/core/TableWriter';
import { TeamTowerConfigLO } from '#tables/teamTower/TeamTowerConfigLO';
import { LEVELS } from './tower';

export default rows(
  TeamTowerConfigLO,
  LEVELS.map(({ id, water, level, name, levelLimit, defenders }) => ({
    id,
    name,
    difficulty: water,
    level,
    levelLimit,
    rewards: `0_1_${20 * water + 5 * level},2_1001_${4 + level}${level % 5 ? '' : ',2_1401_1'}`,
    ...(level % 4 === 0 && { serviceRewards: `0_1_${30 * water + 5 * level},0_0_${10000 * level}` }),
    monsterIcons: defenders.map(({ look }) => `yuan_${look}`),
  })),
);
