import { Int, Rewards, table } from '../core/table';

/** What the places in a season of the team tower earn. */
export const TeamTowerRankConfigLO = table('TeamTowerRankConfigLO', {
  id: Int,
  /** Row of `TeamTowerDifficultyConfigLO`. */
  difficulty: Int,
  /** The first place of a band. */
  rank: Int,
  rewards: Rewards,
});
