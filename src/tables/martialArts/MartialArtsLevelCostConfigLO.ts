import { Costs, Int, table } from '../core/table';

/** Levels of martial arts; the id is the level. */
export const MartialArtsLevelCostConfigLO = table('MartialArtsLevelCostConfigLO', {
  id: Int,
  /** The cost of the step to the next level. */
  costItems: Costs,
  /** What comes back when a card of this level is reset. */
  resetCostItems: Costs,
});
