import { Int, Rewards, table } from '../core/table';

/** Rewards for the places in the damage to a level's boss. */
export const CorpsTrialRankConfigLO = table('CorpsTrialRankConfigLO', {
  id: Int,
  level: Int,
  rank: Int,
  rewards: Rewards,
});
