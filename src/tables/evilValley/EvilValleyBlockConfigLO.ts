import { Ints } from '../core/columns';
import { Costs, Int, Lang, Rewards, table } from '../core/table';

/** The blocks of all chapters, each with one enemy. The last of a chapter is its boss. */
export const EvilValleyBlockConfigLO = table('EvilValleyBlockConfigLO', {
  id: Int,
  chapter: Int,
  name: Lang,
  /** Rows of `EvilValleyStarConditionConfigLO`: a star for each, besides the one for the victory. */
  conditions: Ints,
  monsterId: Int,
  /** The cost of a battle, and of a sweep. */
  costItems: Costs,
  firstReward: Rewards,
  oneStarReward: Rewards,
  twoStarReward: Rewards,
  threeStarReward: Rewards,
  /** What a sweep may bring besides. */
  sweepPreviewRewards: Rewards,
});
