import { Attrs } from '../core/columns';
import { Costs, dict, Int, table } from '../core/table';

/** Stages of martial arts; the costs are those of the breakthrough to the next. */
export const MartialArtsStageCostConfigLO = table('MartialArtsStageCostConfigLO', {
  id: Int,
  levelLimit: Int,
  costItems: Costs,
  /** Cards to be spent, by their star. */
  starCosts: dict(Int),
  fixedValues: Attrs,
});
