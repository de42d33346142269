import { Ints } from '../core/columns';
import { Costs, Int, Lang, Rewards, table } from '../core/table';

/** Recipes of the furnace. */
export const ElixirConfigLO = table('ElixirConfigLO', {
  id: Int,
  /** The group in which the furnace lists it. */
  stage: Int,
  /** Level of the furnace. */
  unlockLevel: Int,
  /** For one batch, as all the following. */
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
