import { Int, Rewards, table } from '../core/table';

/** What the places of a season earn. */
export const TeamTowerRankConfigLO = table('TeamTowerRankConfigLO', {
  id: Int,
  /** Row of `TeamTowerDifficultyConfigLO`. */
  difficulty: Int,
  /** The first place of a band. */
  rank: Int,
  rewards: Rewards,
});
