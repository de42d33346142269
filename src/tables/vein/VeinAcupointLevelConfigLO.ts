import { Attrs } from '../core/columns';
import { Costs, Int, table } from '../core/table';

/** What an acupoint gives at a level, and what a strike at that level costs. */
export const VeinAcupointLevelConfigLO = table('VeinAcupointLevelConfigLO', {
  id: Int,
  acupointId: Int,
  level: Int,
  fixedValues: Attrs,
  /** How many elixirs a strike takes. */
  num: Int,
  otherCosts: Costs,
});
