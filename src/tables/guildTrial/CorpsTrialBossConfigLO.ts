import { Int, Lang, Rewards, table } from '../core/table';

/** The levels of the guild's trial, in the order in which they are climbed. */
export const CorpsTrialBossConfigLO = table('CorpsTrialBossConfigLO', {
  id: Int,
  levelName: Lang,
  /** A row of `RoleSkinLO`. */
  modelId: Int,
  /** For each challenge. */
  attackRewards: Rewards,
});
