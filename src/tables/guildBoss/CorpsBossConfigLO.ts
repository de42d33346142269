import { Int, Lang, Rewards, table } from '../core/table';

/** The guild's bosses, which come one after the other. */
export const CorpsBossConfigLO = table('CorpsBossConfigLO', {
  id: Int,
  title: Lang,
  /** A row of `MonsterFighterLO`. */
  enemyFighter: Int,
  /** What each challenge pays. */
  rewards: Rewards,
  /** What its chest holds. */
  bossRewards: Rewards,
});
