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
  /** For everybody who has passed it. */
  rewards: Rewards,
  /** For the whole server, once a team has passed it. Most levels have none. */
  serviceRewards: Rewards,
  /** One for each defender. */
  monsterIcons: list(Text),
});
