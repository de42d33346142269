import { Ints } from '../core/columns';
import { Costs, Int, Lang, Rewards, table } from '../core/table';

/** Recipes of the furnace. */
export const ElixirConfigLO = table('ElixirConfigLO', {
  id: Int,
  /** The group in which the furnace lists it. */
  stage: Int,
  /** The level of the furnace that unlocks the recipe. */
  unlockLevel: Int,
  /** Minutes for one batch; all that follows is for one batch, too. */
  smeltMinutes: Int,
  costItems: Costs,
  produceReward: Rewards,
  /** The least and the most that comes out. */
  amount: Ints,
  /** Paid once, to learn the recipe. */
  activeCosts: Costs,
  desc: Lang,
  useDesc: Lang,
});
