import { Int, Rewards, table } from '../core/table';

/** Levels of the trial tower. */
export const TowerLevelConfigLO = table('TowerLevelConfigLO', {
  id: Int,
  difficulty: Int,
  level: Int,
  monsterId: Int,
  rewards: Rewards,
  nodeRewards: Rewards,
  sweepRewards: Rewards,
});
