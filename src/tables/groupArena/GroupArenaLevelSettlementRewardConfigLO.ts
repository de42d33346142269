import { Int, Rewards, table } from '../core/table';

/** What the end of the season pays everybody of a level. */
export const GroupArenaLevelSettlementRewardConfigLO = table('GroupArenaLevelSettlementRewardConfigLO', {
  id: Int,
  level: Int,
  rewards: Rewards,
});
