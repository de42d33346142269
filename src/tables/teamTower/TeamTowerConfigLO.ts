import { Int, Lang, list, Rewards, Text, table } from '../core/table';

/** The levels of the team tower. */
export const TeamTowerConfigLO = table('TeamTowerConfigLO', {
  id: Int,
  name: Lang,
  /** Row of `TeamTowerDifficultyConfigLO`. */
  difficulty: Int,
  /** From 1 in each difficulty. */
  level: Int,
  /** The lowest level of a player who may challenge it. */
  levelLimit: Int,
  /** What everybody gets who has passed the level. */
  rewards: Rewards,
  /** What the whole server gets once a team has passed the level. Most levels have none. */
  serviceRewards: Rewards,
  /** One picture for each defender. */
  monsterIcons: list(Text),
});
