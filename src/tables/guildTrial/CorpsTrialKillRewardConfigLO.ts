import { Int, Rewards, table } from '../core/table';

/** What a fallen boss earns, by how many hours its level has lasted: each row holds until the next one's hours. */
export const CorpsTrialKillRewardConfigLO = table('CorpsTrialKillRewardConfigLO', {
  id: Int,
  level: Int,
  hours: Int,
  rewards: Rewards,
});
