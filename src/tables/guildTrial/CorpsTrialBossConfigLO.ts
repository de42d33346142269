import { Figure } from '../core/columns';
import { Int, Lang, Rewards, table } from '../core/table';

/** The levels of the guild's trial, in the order in which they are climbed. */
export const CorpsTrialBossConfigLO = table('CorpsTrialBossConfigLO', {
  id: Int,
  levelName: Lang,
  modelId: Figure,
  attackRewards: Rewards,
});
