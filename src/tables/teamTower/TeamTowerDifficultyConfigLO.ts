import { Int, Lang, Text, table } from '../core/table';

/** The difficulties of the team tower; each season has one. */
export const TeamTowerDifficultyConfigLO = table('TeamTowerDifficultyConfigLO', {
  id: Int,
  name: Lang,
  /** UI ids of its tabs. The first is the key of a red point, too. */
  achievementTabUIID: Text,
  rankTabUIID: Text,
  rankRewardTabUIID: Text,
});
