import { dict, Int, Lang, Rewards, table } from '../core/table';

/** The guild's secret boss by its difficulty. */
export const CorpsSceretRewardConfigLO = table('CorpsSceretRewardConfigLO', {
  id: Int,
  bossId: Int,
  level: Int,
  bossName: Lang,
  /** By chest, how much of the boss's life must be gone, in percent. */
  segRewardCondition: dict(Int),
  attackReward: Rewards,
});
