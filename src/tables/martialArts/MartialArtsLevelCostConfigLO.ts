import { Costs, Int, table } from '../core/table';

/** Levels of martial arts; the id is the level. */
export const MartialArtsLevelCostConfigLO = table('MartialArtsLevelCostConfigLO', {
  id: Int,
  /** For the step to the next level. */
  costItems: Costs,
  /** Comes back when a card of this level is reset. */
  resetCostItems: Costs,
});
